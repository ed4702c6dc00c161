import { filterRecords } from "./filter";
import { searchRecords } from "./search";
import { sortRecords } from "./sort";
import type { Context, Fields, Row } from "./types";

/**
 * Filters, searches and sorts by a list field's arguments. Those that choose a page are ignored here, and all others are
 * filters.
 */
export function selectRecords(records: Row[], args: Fields, context: Context): Row[] {
	const { first, last, after, offset, limit, ...selectionArguments } = args;
	const { filter, searchTerm, search, sort, ...otherFilters } = selectionArguments;
	const { searchTerm: searchTermOfFilter, ...filterFields } = filter ?? {};
	let selection = filterRecords(records, { ...otherFilters, ...filterFields }, context);
	for (const term of [search ?? searchTerm, searchTermOfFilter])
		if (term) selection = searchRecords(selection, term, context);
	return sort ? sortRecords(selection, [sort].flat(), context) : selection;
}

/** The 50 records that changed last. */
export const newestRecords = (records: Row[]): Row[] =>
	[...records]
		.sort((one, other) => (other.updatedAt ?? "").localeCompare(one.updatedAt ?? ""))
		.slice(0, 50);

/** Like `selectRecords`, for a business's long lists: without a page size or an order it returns only the newest records. */
export function selectNewestRecords(records: Row[], args: Fields, context: Context): Row[] {
	const selection = selectRecords(records, args, context);
	const { sort, first, last } = args;
	const isLimited = first != null || last != null;
	return sort || isLimited ? selection : newestRecords(selection);
}
