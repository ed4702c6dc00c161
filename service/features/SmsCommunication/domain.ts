import { UserError } from "../../core/errors";
import type { Records } from "../../core/records";
import type { Domain } from "../../core/types";

const conversationsWith = (db: Records, number?: string) =>
	db
		.all("Conversation")
		.filter(({ externalPhoneNumber }) => !number || externalPhoneNumber === number);

export const query: Domain["query"] = {
	conversations: ({ filter }, { db }) => conversationsWith(db, filter?.externalPhoneNumber),
};

export const mutation: Domain["mutation"] = {
	/** Two requests for one number get the same conversation. */
	smsConversationCreate: ({ recipient }, { db }) => {
		if (!recipient) throw new UserError("recipient", "Recipient can't be blank");
		const [known] = conversationsWith(db, recipient);
		return {
			conversation: known ?? db.create("Conversation", { externalPhoneNumber: recipient }),
		};
	},
};
