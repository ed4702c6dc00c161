/*
 * Lets the model look up clients by a part of their name. The handler queries the server under a
 * time limit and answers with a sentence that is followed by the matches as indented JSON. No
 * matches and failures are answered in the same `clients` field, so the model has one place to
 * read.
 */
import { useApolloClient } from "@apollo/client/react";
import { withTimeout } from "@/utils/withTimeout";
import { FETCH_CLIENTS_BY_NAME_QUERY } from "../forms/lookupQueries";
import { LOOKUP_TIMEOUT_MS } from "../lookupTimeout";
import { TOOL_NAMES } from "./catalogue";
import { shorten } from "./shorten";
import type { ToolDefinition } from "./ToolManager";
import { useTool } from "./useTool";

const fetchClientByNameDefinition: ToolDefinition = {
	name: TOOL_NAMES.FETCH_CLIENTS_BY_NAME_TOOL_NAME,
	completesConversationalDialogue: false,
	description: [
		"Fetches a list of clients matching any part of a name.",
		"Use this tool when the user gives a client name, but information about that client is not available elsewhere.",
		"For example, when a list of clients is available but the user mentions a client that is not on it, use this tool to try to find them.",
	].join("\n"),
	parameters: {
		type: "object",
		properties: {
			clientName: {
				type: "string",
				description:
					"The name of the client to fetch. Can be a first name, last name, or full name. Partial matches are supported.",
			},
		},
		required: ["clientName"],
	},
};

/** Lower than `MAX_ANSWER_LENGTH`, since the lists are indented. */
export const MAX_LIST_LENGTH = 6000;

export function useFetchClientsByNameToolConfig(): void {
	const client = useApolloClient();
	useTool(fetchClientByNameDefinition, async (toolArguments, callId) => {
		// A missing name becomes an empty text, and anything else is turned into text, so the
		// query variable is a string in each case.
		const clientName = String(toolArguments.clientName ?? "");
		try {
			const { data } = await withTimeout(
				client.query({
					query: FETCH_CLIENTS_BY_NAME_QUERY,
					variables: { clientName },
					// The client may have been added in the office a minute ago.
					fetchPolicy: "network-only",
				}),
				LOOKUP_TIMEOUT_MS,
			);
			const clientNodes = data?.search.nodes ?? [];
			// The list is shortened before the type names are removed, so they still count towards
			// the limit. The indentation is added afterwards and doesn't count.
			const list = JSON.stringify(
				shorten(clientNodes, MAX_LIST_LENGTH),
				(key, value) => (key === "__typename" ? undefined : value),
				2,
			);
			// Decided by the nodes and not by the text, since an empty list still gives the text
			// "[]". The name is repeated so that the model can tell several lookups apart.
			const clients = clientNodes.length
				? `The following clients match the name "${clientName}":\n${list}`
				: `No clients match the name "${clientName}".`;
			return { callId, clients };
		} catch (error) {
			// Timeouts end here too. The reason goes into the answer, so the model can tell a
			// failed lookup from a client that doesn't exist.
			const reason = error instanceof Error ? error.message : String(error);
			const clients = `An error occurred while fetching clients named "${clientName}". Error: ${reason}`;
			return { callId, clients };
		}
	});
}
