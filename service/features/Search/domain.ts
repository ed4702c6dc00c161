import { newestRecords, selectRecords } from "../../core/select";
import type { Domain } from "../../core/types";

const kinds = ["Client", "Property", "Request", "Quote", "Job", "Invoice"];

export const query: Domain["query"] = {
	search: ({ searchTerm, searchTypes }, context) =>
		kinds
			.filter((kind) => !searchTypes || searchTypes.includes(kind.toUpperCase()))
			.flatMap((kind) =>
				newestRecords(selectRecords(context.db.all(kind), { searchTerm }, context)),
			)
			.slice(0, 50),
	recentlyUpdatedClientsAndWorkObjects: (_, { db }) =>
		newestRecords(kinds.filter((kind) => kind !== "Property").flatMap((kind) => db.all(kind))),
};
