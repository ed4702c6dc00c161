import type { Domain } from "../../core/types";

export const query: Domain["query"] = {
	account: (_, { db, me }) => db.need("Account", me.accountId),
};
