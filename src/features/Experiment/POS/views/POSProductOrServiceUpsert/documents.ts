import { gql } from "@apollo/client";
import { ProductOrServiceFragment } from "@/features/LineItem";
import type {
	ProductsAndServicesDeleteDocument,
	ProductsAndServicesEditDocument,
	ProductsByNameDocument,
} from "./documents.generated";

/** All matches, since a product that is missing counts as deleted. */
export const PRODUCTS_BY_NAME: ProductsByNameDocument = gql`
	query productsByName($searchTerm: String!) {
		productsSearch(searchTerm: $searchTerm, first: 100) @whole {
			nodes {
				...ProductOrService
			}
		}
	}
	${ProductOrServiceFragment}
`;

/** Selects what lists show, so that the next sale has the new price at once. */
export const PRODUCTS_AND_SERVICES_EDIT: ProductsAndServicesEditDocument = gql`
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

export const PRODUCTS_AND_SERVICES_DELETE: ProductsAndServicesDeleteDocument = gql`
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
