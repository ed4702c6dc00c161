import { useReducer } from "react";
import type { Product } from "./pickedLineItem";

type Action = { type: "select"; item: Product; value: boolean } | { type: "clear" };

function reduce(chosen: readonly Product[], action: Action): readonly Product[] {
	if (action.type === "clear") return [];
	const { item, value } = action;
	return value ? [...chosen, item] : chosen.filter(({ id }) => id !== item.id);
}

export interface MultiSelect {
	isActive: boolean;
	dispatch: (action: Action) => void;
	count: number;
	isSelected: (product: Product) => boolean;
	/** In order of selection. */
	map: <Result>(map: (product: Product) => Result) => Result[];
	addButtonText: string;
}

/** For a list in which a tap selects at once. */
export const singleSelect: MultiSelect = {
	isActive: false,
	dispatch: () => {},
	count: 0,
	isSelected: () => false,
	map: () => [],
	addButtonText: "",
};

/** The selected products. They stay selected while a search shows others. */
export function useLineItemMultiSelect(options?: { addButtonText: string }): MultiSelect {
	const [chosen, dispatch] = useReducer(reduce, []);
	if (!options) return singleSelect;
	return {
		isActive: true,
		dispatch,
		count: chosen.length,
		isSelected: ({ id }) => chosen.some((one) => one.id === id),
		map: (map) => chosen.map(map),
		addButtonText: options.addButtonText,
	};
}
