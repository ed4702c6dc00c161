import { useApolloClient } from "@apollo/client/react";
import { useReducer } from "react";
import type { Product } from "./pickedLineItem";
import { PRODUCT_OR_SERVICE_FRAGMENT } from "./queries";

type Action = { type: "select"; item: Product; value: boolean } | { type: "clear" };

function updateSelection(selectedProducts: readonly Product[], action: Action): readonly Product[] {
	if (action.type === "clear") return [];
	const { item, value } = action;
	if (value) return [...selectedProducts, item];
	return selectedProducts.filter(({ id }) => id !== item.id);
}

export interface MultiSelect {
	isActive: boolean;
	dispatch: (action: Action) => void;
	count: number;
	isSelected: (product: Product) => boolean;
	/** Converts the selected products, in order of selection. */
	map: <Result>(convert: (product: Product) => Result) => Result[];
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
	const [selectedProducts, dispatch] = useReducer(updateSelection, []);
	const { cache } = useApolloClient();
	if (!options) return singleSelect;
	/** A product may have been selected before its current price was known. */
	const getNewestProduct = (product: Product) =>
		cache.readFragment<Product>({
			id: cache.identify({ __typename: "ProductOrService", id: product.id }),
			fragment: PRODUCT_OR_SERVICE_FRAGMENT,
		}) ?? product;
	return {
		isActive: true,
		dispatch,
		count: selectedProducts.length,
		isSelected: ({ id }) => selectedProducts.some((product) => product.id === id),
		map: (convert) => selectedProducts.map((product) => convert(getNewestProduct(product))),
		addButtonText: options.addButtonText,
	};
}
