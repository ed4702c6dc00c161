import { notImplemented } from "../../core/errors";
import type { Context, Domain } from "../../core/types";

const deletionRequestOf = ({ db, me }: Context) => {
	const requestedAt = db.all("AccountDeletionRequest")[0]?.requestedAt ?? null;
	return { canCreateRequest: me.isAccountOwner && !requestedAt, requestedAt };
};

export const query: Domain["query"] = {
	accountDeletionRequest: (_, context) => deletionRequestOf(context),
	billingInformation: (_, { now }) => ({
		nextBillingDate: new Date(now.getTime() + 20 * 86_400_000).toISOString(),
	}),
};

export const mutation: Domain["mutation"] = {
	accountDeletionRequestCreate(_, context) {
		if (!deletionRequestOf(context).canCreateRequest)
			throw notImplemented("right to close the account");
		context.db.create("AccountDeletionRequest", { requestedAt: context.now.toISOString() });
		return { accountDeletionRequest: deletionRequestOf(context), errors: [] };
	},
};
