/*
 * English defaults for lists without rows: after an error, after a search, or without either.
 */
import type { MessageDescriptor } from "react-intl";

/**
 * `satisfies` checks every entry but keeps the exact keys, so a mistyped message name is a type
 * error. The English text inserts `searchObject` as it is: "clients" and "oak" give 'No clients
 * found for "oak"'.
 */
export const messages = {
	noResultsMessage: {
		id: "components.SearchableList.noResultsMessage",
		defaultMessage: "No results found",
	},
	inputSearchErrorMessage: {
		id: "components.SearchableList.inputSearchErrorMessage",
		defaultMessage: "An unexpected error occurred, please try again",
	},
	tryAgain: { id: "components.SearchableList.tryAgain", defaultMessage: "Try Again" },
	inputSearchNoResultsMessage: {
		id: "components.SearchableList.inputSearchNoResultsMessage",
		defaultMessage: 'No results found with "{searchString}"',
	},
	inputSearchNoObjectsMessage: {
		id: "components.SearchableList.inputSearchNoObjectsMessage",
		defaultMessage: 'No {searchObject} found for "{searchString}"',
	},
} satisfies Record<string, MessageDescriptor>;
