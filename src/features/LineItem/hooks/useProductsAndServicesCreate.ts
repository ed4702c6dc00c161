import { gql, type TypedDocumentNode } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import type {
	ProductsAndServicesCreateMutation,
	ProductsAndServicesCreateMutationVariables,
	ProductsAndServicesInput,
} from "./useProductsAndServicesCreate.generated";

export const PRODUCTS_AND_SERVICES_CREATE: TypedDocumentNode<
	ProductsAndServicesCreateMutation,
	ProductsAndServicesCreateMutationVariables
> = gql`
	mutation productsAndServicesCreate($input: ProductsAndServicesInput!) {
		data: productsAndServicesCreate(input: $input) {
			productOrService {
				id
				category
				defaultUnitCost
				description
				markup
				name
				taxable
				visible
			}
			userErrors {
				message
				path
			}
		}
	}
`;

/** Adds to the account's products and services; rejects as a form's save does. */
export function useProductsAndServicesCreate() {
	const [create] = useMutation(PRODUCTS_AND_SERVICES_CREATE);
	const handleCreate = (input: ProductsAndServicesInput) =>
		apolloFormSubmitPromise(() => create({ variables: { input } }));
	return { handleCreate };
}
