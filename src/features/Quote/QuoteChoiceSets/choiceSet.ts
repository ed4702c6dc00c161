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
export function appendOptions(
	options: readonly UnsavedLineItem[],
	lineItems: readonly UnsavedLineItem[],
): UnsavedLineItem[] {
	const newOptions = lineItems.map((lineItem, index) => ({
		...lineItem,
		id: randomUUID(),
		optional: true,
		recommended: options.length === 0 && index === 0,
	}));
	return [...options, ...newOptions];
}

export const preselectOption = (
	options: readonly UnsavedLineItem[],
	id: string,
): UnsavedLineItem[] => options.map((option) => ({ ...option, recommended: option.id === id }));

/** Pre-selects another option if needed: without one, the set would add nothing to the total. */
export function removeOption(options: readonly UnsavedLineItem[], id: string): UnsavedLineItem[] {
	const remainingOptions = options.filter((option) => option.id !== id);
	const [firstOption] = remainingOptions;
	const hasPreselected = remainingOptions.some(({ recommended }) => recommended);
	if (!firstOption || hasPreselected) return remainingOptions;
	return preselectOption(remainingOptions, firstOption.id);
}

/** Keeps the fields that belong to the set, since the line item's form doesn't have them. */
export const replaceOption = (
	options: readonly UnsavedLineItem[],
	id: string,
	editedItem: UnsavedLineItem,
): UnsavedLineItem[] =>
	options.map((option) => {
		if (option.id !== id) return option;
		return { ...editedItem, id, optional: true, recommended: option.recommended };
	});
