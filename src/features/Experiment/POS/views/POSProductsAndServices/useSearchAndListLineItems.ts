import { useState } from "react";
import {
	LineItemUpsertEnum,
	type PickedLineItem,
	type Product,
	useProductList,
} from "@/features/LineItem";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";
import { open, POS_PRODUCT_OR_SERVICE_UPSERT_ROUTE } from "@/navigation/routes";

const noProducts: readonly Product[] = [];

const toLineItem = (product: Product) => ({
	id: product.id,
	name: product.name ?? "",
	description: product.description ?? "",
	category: product.category,
	unitPrice: product.defaultUnitCost ?? 0,
	cost: product.defaultUnitCost ?? 0,
	unitCost: product.internalUnitCost,
	quantity: 0,
});

/** All products and services, or those that match a search. */
export function useSearchAndListLineItems() {
	const [searchTerm, setSearchTerm] = useState("");
	const [submittedSearchTerm, setSubmittedSearchTerm] = useState("");
	const { items: loadedItems, ...productList } = useProductList(submittedSearchTerm);
	const items = loadedItems ?? noProducts;
	useRefetchOnFocus({ refetch: productList.refetchInPlace, hasResult: !productList.loading });
	return {
		items,
		pages: productList.pages,
		loading: productList.loading && !loadedItems,
		networkError: Boolean(productList.error?.message),
		searchTerm,
		handleChange: setSearchTerm,
		performSearch: () => setSubmittedSearchTerm(searchTerm),
		// The query itself reports a failure.
		refetch: () => productList.refetch().catch(() => undefined),
		/** Opens the selected one by id, since two may have the same name. */
		handleSubmit: async (pickedLineItem: PickedLineItem | PickedLineItem[]) => {
			if (Array.isArray(pickedLineItem)) return;
			const product = items.find(({ id }) => id === pickedLineItem.productOrServiceId);
			if (!product) return;
			open(POS_PRODUCT_OR_SERVICE_UPSERT_ROUTE, {
				lineItemUpsertType: LineItemUpsertEnum.Edit,
				lineItem: toLineItem(product),
			});
		},
	};
}
