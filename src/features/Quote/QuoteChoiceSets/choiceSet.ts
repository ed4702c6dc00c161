import type { UnsavedLineItem } from "@/features/LineItem";
import { randomUUID } from "@/platform/uuid";

/** One of several lines is the client's to choose; one of them is ticked for him. */
export interface ChoiceSet {
	name: string;
	options: UnsavedLineItem[];
}

export const MIN_OPTIONS = 2;
export const MAX_OPTIONS = 5;

/** Whatever else the lines were, they are options now. The first one of a new set is the pre-selected one. */
export const withOptions = (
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

export const preselect = (options: readonly UnsavedLineItem[], id: string): UnsavedLineItem[] =>
	options.map((option) => ({ ...option, recommended: option.id === id }));

/** Without a pre-selected one the set would count nothing. */
export function withoutOption(options: readonly UnsavedLineItem[], id: string): UnsavedLineItem[] {
	const rest = options.filter((option) => option.id !== id);
	const [first] = rest;
	return first && !rest.some(({ recommended }) => recommended) ? preselect(rest, first.id) : rest;
}

/** The line's form knows nothing of the set. */
export const replaceOption = (
	options: readonly UnsavedLineItem[],
	id: string,
	next: UnsavedLineItem,
): UnsavedLineItem[] =>
	options.map((option) =>
		option.id === id ? { ...next, id, optional: true, recommended: option.recommended } : option,
	);
