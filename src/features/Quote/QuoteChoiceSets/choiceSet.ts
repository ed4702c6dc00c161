import type { UnsavedLineItem } from "@/features/LineItem";
import { randomUUID } from "@/platform/uuid";

/** Line items of which the client chooses one. One of them is pre-selected. */
export interface ChoiceSet {
	name: string;
	options: UnsavedLineItem[];
}

export const MIN_OPTIONS = 2;
export const MAX_OPTIONS = 5;

/** Turns line items into options. The first option of a new set is pre-selected. */
export const appendOptions = (
	options: readonly UnsavedLineItem[],
	added: readonly UnsavedLineItem[],
): UnsavedLineItem[] => [
	...options,
	...added.map((item, at) => ({
		...item,
		id: randomUUID(),
		optional: true,
		recommended: options.length === 0 && at === 0,
	})),
];

export const preselectOption = (
	options: readonly UnsavedLineItem[],
	id: string,
): UnsavedLineItem[] => options.map((option) => ({ ...option, recommended: option.id === id }));

/** Pre-selects another option if needed: without one, the set would add nothing to the total. */
export function removeOption(options: readonly UnsavedLineItem[], id: string): UnsavedLineItem[] {
	const rest = options.filter((option) => option.id !== id);
	const [first] = rest;
	return first && !rest.some(({ recommended }) => recommended)
		? preselectOption(rest, first.id)
		: rest;
}

/** Keeps the fields that belong to the set, since the line item's form doesn't have them. */
export const replaceOption = (
	options: readonly UnsavedLineItem[],
	id: string,
	next: UnsavedLineItem,
): UnsavedLineItem[] =>
	options.map((option) =>
		option.id === id ? { ...next, id, optional: true, recommended: option.recommended } : option,
	);
