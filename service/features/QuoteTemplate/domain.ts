import type { Domain } from "../../core/types";

export const query: Domain["query"] = {
	quoteTemplates: (_, { db }) => db.all("QuoteTemplate"),
};
