import { useApolloClient } from "@apollo/client/react";
import type { EditableLineItem } from "@/features/LineItem";
import { apolloFormSubmitPromise, sendOnce } from "@/graphql/submit";
import { PRODUCTS_AND_SERVICES_DELETE } from "./documents";
import { fetchProductsByName, refetchProductLists } from "./productCatalogue";

/** Takes a product or service off the list; rejects with a `FormSubmitError`. */
export function useProductOrServiceDelete({ lineItem }: { lineItem?: EditableLineItem }) {
	const client = useApolloClient();
	const isDeleted = async ({ id, name }: EditableLineItem) => {
		const products = await fetchProductsByName(client, name);
		return !products.some((product) => product.id === id);
	};
	const handleRemove = async (): Promise<void> => {
		if (!lineItem) return;
		const input = { productsAndServicesIds: [lineItem.id] };
		const sendDeletion = () =>
			apolloFormSubmitPromise(() =>
				client.mutate({ mutation: PRODUCTS_AND_SERVICES_DELETE, variables: { input } }),
			);
		await sendOnce<unknown>(sendDeletion, () => isDeleted(lineItem));
		client.cache.evict({
			id: client.cache.identify({ __typename: "ProductOrService", id: lineItem.id }),
		});
		refetchProductLists(client);
	};
	return { handleRemove };
}
