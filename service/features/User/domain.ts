import type { Domain } from "../../core/types";

export const query: Domain["query"] = {
	user: ({ id }, { db, me }) => (id ? db.need("User", id) : me),
};
