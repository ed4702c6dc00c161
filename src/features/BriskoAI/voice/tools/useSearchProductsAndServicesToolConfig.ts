import { useApolloClient } from "@apollo/client/react";
import { PRODUCT_SEARCH } from "@/features/LineItem";
import { withTimeout } from "@/utils/withTimeout";
import { toListedProduct } from "../forms/productLookups";
import { LOOKUP_TIMEOUT_MS } from "../lookupTimeout";
import { TOOL_NAMES } from "./catalogue";
import { shorten } from "./shorten";
import type { ToolDefinition } from "./ToolManager";
import { MAX_LIST_LENGTH } from "./useFetchClientsByNameToolConfig";
import { useTool } from "./useTool";

const searchProductsAndServicesDefinition: ToolDefinition = {
	name: TOOL_NAMES.SEARCH_PRODUCTS_AND_SERVICES_TOOL_NAME,
	completesConversationalDialogue: false,
	description: [
		"Looks up products and services matching any part of a name.",
		"Use this tool when the user names a product or service that is not in the list of available products and services.",
		"For example, when such a list is available but the user mentions a product or service that is not in it.",
	].join("\n"),
	parameters: {
		type: "object",
		properties: {
			searchTerm: {
				type: "string",
				description: "The name of the product or service to fetch. Partial matches are supported.",
				examples: ["Home cleaning", "Lawn care", "Plumbing"],
			},
		},
		required: ["searchTerm"],
	},
};

export function useSearchProductsAndServicesToolConfig(): void {
	const client = useApolloClient();
	useTool(searchProductsAndServicesDefinition, async (toolArguments, callId) => {
		const searchTerm = String(toolArguments.searchTerm ?? "");
		try {
			const { data } = await withTimeout(
				client.query({
					query: PRODUCT_SEARCH,
					variables: { searchTerm },
					fetchPolicy: "network-only",
				}),
				LOOKUP_TIMEOUT_MS,
			);
			const products = (data?.productsSearch.nodes ?? []).map(toListedProduct);
			const results = products.length
				? `The following products and services are available:\n${JSON.stringify(shorten(products, MAX_LIST_LENGTH), null, 2)}`
				: `No products and services were found with the query "${searchTerm}".`;
			return { callId, results };
		} catch {
			const results = `Error searching products and services with query "${searchTerm}".`;
			return { callId, results };
		}
	});
}
