import type { ConversationClient } from "../../hooks/useSmsConversationData";

/** The client's name, or the number if it belongs to no client. Undefined if there is neither. */
export function titleForClient(client: ConversationClient | undefined): string | undefined {
	const title = client?.id ? client.name : client?.phoneNumber.friendly;
	return title || undefined;
}
