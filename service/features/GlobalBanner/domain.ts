import { UserError } from "../../core/errors";
import type { Domain } from "../../core/types";

/** There are no messages until a test or a developer creates one. */
export const query: Domain["query"] = {
	attention: (_, { db }) => ({ globalMessages: { nodes: db.all("GlobalMessage") } }),
};

export const mutation: Domain["mutation"] = {
	globalMessageDismiss: ({ id }, { db }) => {
		const message = db.get(id);
		if (message) db.remove(message);
		return { messages: { nodes: db.all("GlobalMessage") }, errors: [] };
	},
	sendConfirmationEmail: ({ id }, { db, now }) => {
		const user = db.getOrThrow("User", id);
		const confirmation = {
			...user.email.confirmation,
			emailConfirmationSentAt: now.toISOString(),
		};
		return { user: db.update(user, { email: { ...user.email, confirmation } }) };
	},
	/** The link in the e-mail contains the id of the user who got it. */
	verifyEmailConfirmationToken: ({ input }, { db, me }) => {
		if (input.token !== me.id) throw new UserError(["input", "token"], "Token is invalid");
		const confirmation = { ...me.email.confirmation, isConfirmed: true };
		db.update(me, { email: { ...me.email, confirmation } });
		return { success: true };
	},
};
