import type { Domain } from "../../core/types";

export const query: Domain["query"] = {
	accountDeletionRequest: (_, { db, me }) => {
		const requestedAt = db.all("AccountDeletionRequest")[0]?.requestedAt ?? null;
		return { canCreateRequest: me.isAccountOwner && !requestedAt, requestedAt };
	},
};
