import type { ConversationClient } from "../../hooks/useSmsConversationData";

/** The client's name, or the number if it belongs to no client. */
export const titleForClient = (client: ConversationClient | undefined): string | undefined =>
	(client?.id ? client.name : client?.phoneNumber.friendly) || undefined;
