import type { Domain } from "../../core/types";

export const fields: Domain["fields"] = {
	Event: {
		isComplete: () => false,
		/** Everybody sees an event, also who joins the team later. */
		assignedUsers: (_event, _args, { db }) => db.all("User"),
	},
};
