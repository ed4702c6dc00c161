import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	ProductsAndServicesDeleteMutation,
	ProductsAndServicesDeleteMutationVariables,
	ProductsAndServicesEditMutation,
	ProductsAndServicesEditMutationVariables,
} from "./documents.generated";

/** Selects what lists show, so that the next sale has the new price at once. */
export const PRODUCTS_AND_SERVICES_EDIT: TypedDocumentNode<
	ProductsAndServicesEditMutation,
	ProductsAndServicesEditMutationVariables
> = gql`
	mutation productsAndServicesEdit(
		$productOrServiceId: EncodedId!
		$input: ProductsAndServicesEditInput!
	) {
		data: productsAndServicesEdit(productOrServiceId: $productOrServiceId, input: $input) {
			productOrService {
				id
				name
				description
				category
				defaultUnitCost
				taxable
			}
			userErrors {
				message
				path
			}
		}
	}
`;

export const PRODUCTS_AND_SERVICES_DELETE: TypedDocumentNode<
	ProductsAndServicesDeleteMutation,
	ProductsAndServicesDeleteMutationVariables
> = gql`
	mutation productsAndServicesDelete($input: ProductsAndServicesDeleteInput!) {
		data: productsAndServicesDelete(input: $input) {
			deletedProductsAndServices {
				id
			}
			userErrors {
				message
				path
			}
		}
	}
`;
