import type { ConversationClient } from "../../hooks/useSmsConversationData";

/** The client's name, or the number of somebody who is none. */
export const titleForClient = (client: ConversationClient | undefined): string | undefined =>
	(client?.id ? client.name : client?.phoneNumber.friendly) || undefined;
