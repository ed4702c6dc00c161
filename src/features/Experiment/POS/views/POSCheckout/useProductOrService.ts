import { gql, type TypedDocumentNode } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { ProductOrServiceFragment } from "@/features/LineItem";
import { WorkItemCategoryTypeEnum } from "@/graphql/enums";
import type { PosProductsQuery, PosProductsQueryVariables } from "./useProductOrService.generated";

export const POS_PRODUCTS: TypedDocumentNode<PosProductsQuery, PosProductsQueryVariables> = gql`
	query POSProducts($first: Int, $filter: ProductsFilterInput) {
		products(filter: $filter, first: $first) {
			nodes {
				...ProductOrService
			}
		}
	}
	${ProductOrServiceFragment}
`;

export type CatalogueEntry = PosProductsQuery["products"]["nodes"][number];

const services = [WorkItemCategoryTypeEnum.SERVICE];
const none: readonly CatalogueEntry[] = [];

export const productsVariables = (categories = services) => ({
	first: 100,
	filter: { category: categories },
});

/** What the business sells, as far as a sale offers it: the first hundred. */
export function useProductOrService({ categories = services } = {}) {
	const { data, loading, error, refetch } = useQuery(POS_PRODUCTS, {
		fetchPolicy: "cache-and-network",
		variables: productsVariables(categories),
	});
	return {
		results: data?.products.nodes ?? none,
		/** The phone knows none of them yet. */
		loading: loading && !data,
		error,
		refetch,
	};
}
