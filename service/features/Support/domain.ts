import type { Domain } from "../../core/types";

export const query: Domain["query"] = {
	openSupportConversations: (_, { db, me }) => ({
		intercomConversations: db
			.where("SupportConversation", "userId", me.id)
			.map(({ id }) => ({ conversationId: id })),
	}),
};
