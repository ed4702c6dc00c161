import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	ProductsQuery,
	ProductsSearchQuery,
	ProductsSearchQueryVariables,
} from "./queries.generated";

export const PRODUCT_OR_SERVICE_FRAGMENT = gql`
	fragment ProductOrService on ProductOrService {
		id
		name
		description
		category
		defaultUnitCost
		internalUnitCost
		taxable
		fileAttachment {
			id
			contentType
			fileName
			fileSize
			fileableId
			fileableType
			s3Key
			url
			thumbnailUrl
		}
	}
`;

export const INITIAL_PRODUCTS_LIST: TypedDocumentNode<ProductsQuery> = gql`
	query products {
		products(first: 100) {
			nodes {
				...ProductOrService
			}
			pageInfo {
				hasNextPage
				endCursor
			}
			totalCount
		}
	}
	${PRODUCT_OR_SERVICE_FRAGMENT}
`;

export const PRODUCT_SEARCH: TypedDocumentNode<ProductsSearchQuery, ProductsSearchQueryVariables> =
	gql`
		query productsSearch($searchTerm: String!) {
			productsSearch(searchTerm: $searchTerm, first: 100) {
				nodes {
					...ProductOrService
				}
			}
		}
		${PRODUCT_OR_SERVICE_FRAGMENT}
	`;
