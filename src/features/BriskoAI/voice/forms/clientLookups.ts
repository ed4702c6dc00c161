import { TOOL_NAMES } from "../tools/catalogue";
import type { LookupHandler } from "./definition";
import { describeFailedLoading } from "./describeFailedLoading";
import { isSameName } from "./isSameName";
import { listForModel } from "./listForModel";
import {
	ALL_CLIENTS_QUERY,
	CLIENT_PROPERTIES_QUERY,
	FETCH_CLIENTS_BY_NAME_QUERY,
} from "./lookupQueries";
import { queryService } from "./queryService";

export const fetchClientsHandler: LookupHandler = {
	async handler({ dependencies: { apiClient } }) {
		const { clients } = await queryService(apiClient, ALL_CLIENTS_QUERY);
		const { nodes, totalCount } = clients;
		if (!totalCount) return "No clients exist in the system.";
		const { text, listedCount } = listForModel(
			nodes.map(({ id, name }) => ({ clientId: id, clientName: name })),
		);
		const note =
			listedCount < totalCount
				? `\n\nNote: Showing ${listedCount} of ${totalCount} clients.\n    If the ${TOOL_NAMES.FETCH_CLIENTS_BY_NAME_TOOL_NAME} tool is available, you may use it to try to find a client that is not in the list.`
				: "";
		return `The following clients exist in the system:\n${text}${note}`;
	},
	onError: () => describeFailedLoading("clients"),
};

export interface AddressParts {
	street: string | null;
	city: string | null;
	province: string | null;
	postalCode?: string | null;
}

/** An address as the model reads it out, searches for it, and passes it to a maps app. */
export const formatAddress = ({ street, city, province, postalCode }: AddressParts): string =>
	[street, city, province, postalCode].filter(Boolean).join(", ");

/** More addresses than it takes to tell two clients apart. */
const MAX_LISTED_ADDRESSES = 3;

/** Finds other clients of the same name. The list of clients may hold only one of them, and not the one who was meant. */
export const checkForSameClientNameHandler: LookupHandler = {
	async handler({ dependencies: { apiClient }, updatedValue: clientId }) {
		if (typeof clientId !== "string") return undefined;
		const chosenClient = await queryService(apiClient, CLIENT_PROPERTIES_QUERY, { clientId });
		const name = chosenClient.client?.name;
		if (!name) return undefined;
		const data = await queryService(apiClient, FETCH_CLIENTS_BY_NAME_QUERY, { clientName: name });
		const sameNamedClients = data.search.nodes.flatMap((client) =>
			"id" in client && isSameName(client.name, name) ? [client] : [],
		);
		if (sameNamedClients.length < 2) return undefined;
		const { text } = listForModel(
			sameNamedClients.map(({ id, clientProperties: { nodes } }) => ({
				clientId: id,
				addresses: nodes
					.slice(0, MAX_LISTED_ADDRESSES)
					.map(({ address }) => formatAddress(address)),
			})),
		);
		return `${sameNamedClients.length} clients are named "${name}". Unless the user has said which one, ask now, by the address, and fill in that one's clientId:\n${text}`;
	},
	onError: () =>
		"It couldn't be looked up whether several clients have this name. Tell the user so before you create anything.",
};

const fetchPropertiesForClientHandler: LookupHandler = {
	async handler({ dependencies: { apiClient }, updatedValue: clientId }) {
		if (typeof clientId !== "string") return undefined;
		const { client } = await queryService(apiClient, CLIENT_PROPERTIES_QUERY, { clientId });
		if (!client)
			return `Client with ID "${clientId}" was not found. Try to determine the proper clientId for the client the user selecting. If the client doesn't exist yet ask if they would like to create the client.`;
		const { nodes, totalCount } = client.clientProperties;
		if (!nodes.length)
			return `Client "${client.name}" has no properties. Ask the user if they want to create a new property.`;
		const { text, listedCount } = listForModel(
			nodes.map(({ id, address }) => ({ propertyId: id, address: formatAddress(address) })),
		);
		const note =
			listedCount < totalCount
				? [
						`\n\nNote: This client has ${totalCount} properties total, but only the first ${listedCount} are shown above.`,
						"Make sure the user knows that you may need to search for the client if you cannot find it in this list.",
						`If the user needs a property not in this list, then you can use the ${TOOL_NAMES.SEARCH_CLIENT_PROPERTIES_TOOL_NAME} tool to search for the property.`,
					].join("\n")
				: "";
		return `Client "${client.name}" has the following properties:\n${text}${note}`;
	},
	onError: () => describeFailedLoading("properties of this client"),
};

/** For forms whose record belongs to one of the client's properties. */
export const clientHandlers = [fetchPropertiesForClientHandler, checkForSameClientNameHandler];
