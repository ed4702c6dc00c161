import { SearchResultSearchableTypesEnum as Searchable } from "@/graphql/enums";
import type { RuleName } from "@/providers/Authorization";
import { WORK_LIST_QUERY_TYPES } from "./workLists";

/** The lists that the search screen offers, in that order. */
export const WORK_LIST_OPTIONS = ["CLIENTS", "REQUESTS", "QUOTES", "JOBS", "INVOICES"] as const;

const requiredRights: Record<(typeof WORK_LIST_OPTIONS)[number], RuleName> = {
	CLIENTS: "viewClientsList",
	REQUESTS: "viewRequestsList",
	QUOTES: "viewQuotesList",
	JOBS: "viewJobsList",
	INVOICES: "viewInvoicesList",
};

/** The lists that the user may see. */
export const getVisibleLists = (can: (right: RuleName) => boolean) =>
	WORK_LIST_OPTIONS.filter((list) => can(requiredRights[list]));

/** The types that a search through everything returns: never more than those lists show. */
export const getSearchableTypes = (can: (right: RuleName) => boolean): Searchable[] =>
	getVisibleLists(can).flatMap((list): readonly Searchable[] => {
		const { searchType } = WORK_LIST_QUERY_TYPES[list];
		// Properties have no list of their own, and belong to the clients.
		return list === "CLIENTS" ? [...searchType, Searchable.PROPERTY] : searchType;
	});
