import { useApolloClient } from "@apollo/client/react";
import { withTimeout } from "@/utils/withTimeout";
import { formatAddress } from "../forms/clientLookups";
import { listForModel } from "../forms/listForModel";
import { CLIENT_PROPERTIES_SEARCH_QUERY } from "../forms/lookupQueries";
import { LOOKUP_TIMEOUT_MS } from "../lookupTimeout";
import { TOOL_NAMES } from "./catalogue";
import type { ToolDefinition } from "./ToolManager";
import { toNonEmptyText, useTool } from "./useTool";

const propertySearchDefinition: ToolDefinition = {
	name: TOOL_NAMES.SEARCH_CLIENT_PROPERTIES_TOOL_NAME,
	completesConversationalDialogue: false,
	description: [
		"Searches for properties belonging to a specific client.",
		"Use this tool when the user wants to find or look up properties that have not already been provided in the form context.",
		"It returns a list of matching properties with their details for that client.",
	].join("\n"),
	parameters: {
		type: "object",
		properties: {
			clientId: {
				type: "string",
				description:
					"The unique identifier of the client whose properties you want to search. This is required.",
			},
			searchQuery: {
				type: "string",
				description:
					"Required search query to filter properties. This can be an address, property name, or other identifying information.",
				examples: ["123 Main Street", "Canada", "Main Street Toronto"],
			},
		},
		required: ["clientId", "searchQuery"],
	},
};

export function useSearchClientPropertiesToolConfig(): void {
	const client = useApolloClient();
	useTool(propertySearchDefinition, async (toolArguments, callId) => {
		const searchTerm = toNonEmptyText(toolArguments.searchQuery);
		try {
			const { data } = await withTimeout(
				client.query({
					query: CLIENT_PROPERTIES_SEARCH_QUERY,
					variables: { clientId: String(toolArguments.clientId ?? ""), searchTerm },
					fetchPolicy: "network-only",
				}),
				LOOKUP_TIMEOUT_MS,
			);
			if (!data) return { callId, message: "No properties found for the specified client." };
			const { nodes, totalCount } = data.properties;
			if (!nodes.length)
				return {
					callId,
					message: searchTerm
						? `No properties found matching "${searchTerm}" for this client.`
						: "This client has no properties.",
				};
			const listedProperties = nodes.map(({ id, name, address }) => ({
				propertyId: id,
				name,
				address: formatAddress(address),
			}));
			const { text, listedCount } = listForModel(listedProperties, { indentation: 0 });
			const note =
				listedCount < totalCount
					? `\n\nNote: This client has ${totalCount} properties total, but only the first ${listedCount} are shown above.\n You may want to refine the query to ensure you can find the property you are looking for.`
					: "";
			// The message doesn't repeat the list, since every character fills the model's context.
			const message = `Found ${listedCount} ${listedCount === 1 ? "property" : "properties"}:${note}`;
			return { callId, properties: JSON.parse(text), message };
		} catch (error) {
			const reason = error instanceof Error ? error.message : "Unknown error";
			return { callId, message: `Error searching properties for client: ${reason}` };
		}
	});
}
