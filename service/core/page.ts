import { notImplemented } from "./errors";
import { definitions } from "./features";
import type { Context, Fields, Row } from "./types";

/** Arguments for paging. All other arguments of a list, except search and order, are filters. */
const paging = ["first", "last", "after", "offset", "limit"];
const cursor = (position: number) => Buffer.from(String(position)).toString("base64url");
const position = (text: string) => Number(Buffer.from(text, "base64").toString());

const camel = (key: string) =>
	/^[A-Z0-9_]+$/.test(key) ? key.toLowerCase().replace(/_(.)/g, (_, c) => c.toUpperCase()) : key;

const inRange = (value: string | number, range: Fields) =>
	value != null &&
	Object.entries(range).every(([key, limit]) => {
		if (limit == null) return true;
		if (["after", "gt"].includes(key)) return value > limit;
		if (["before", "lt"].includes(key)) return value < limit;
		if (["from", "startAt", "min", "gte"].includes(key)) return value >= limit;
		if (["to", "endAt", "max", "lte"].includes(key)) return value <= limit;
		throw notImplemented(`range by "${key}"`);
	});

function passes(row: Row, key: string, wanted: unknown, context: Context): boolean {
	const own = definitions.filters()[row.__typename]?.[key];
	if (own) return own(row, wanted as Fields, context);
	const field = [key, key.replace(/s$/, ""), key.replace(/Ids$/, "Id")].find((k) => k in row);
	if (key === "ids" || !field)
		return key === "ids" && (wanted as string[]).includes(row.id as string);
	const value = row[field];
	if (wanted !== null && typeof wanted === "object" && !Array.isArray(wanted))
		return inRange(value, wanted as Fields);
	const accepted = [wanted].flat();
	return [value].flat().some((one) => accepted.includes(one));
}

function narrow(rows: Row[], conditions: Fields, context: Context): Row[] {
	let kept = rows;
	for (const [key, wanted] of Object.entries(conditions)) {
		if (wanted == null || !rows.length) continue;
		const type = rows[0]!.__typename;
		const isKnown =
			key === "ids" ||
			definitions.filters()[type]?.[key] ||
			rows.some((r) => key in r || key.replace(/s$/, "") in r || key.replace(/Ids$/, "Id") in r);
		if (!isKnown) throw notImplemented(`filter "${key}" of ${type}`);
		kept = kept.filter((row) => passes(row, key, wanted, context));
	}
	return kept;
}

const textOf = (value: unknown): string =>
	typeof value === "string"
		? value
		: value && typeof value === "object"
			? Object.values(value).map(textOf).join(" ")
			: "";

/** Returns whether a text contains all words of the term, or its phone number, however that is written. */
export function textMatcher(term: string): (text: string) => boolean {
	const words = term.toLowerCase().split(/\s+/).filter(Boolean);
	const parts = words.map((word) => {
		// A short number counts from its beginning, so that "7" isn't found in every postal code.
		const number = /^\d{1,3}$/.test(word) && new RegExp(`(?<!\\d)${word}`);
		return (text: string) => (number ? number.test(text) : text.includes(word));
	});
	const digits = /^[\d\s().+-]{7,}$/.test(term) && term.replace(/\D/g, "");
	return (text) => {
		const lower = text.toLowerCase();
		return parts.every((isIn) => isIn(lower)) || Boolean(digits && lower.includes(digits));
	};
}

function find(rows: Row[], term: string, context: Context): Row[] {
	const fits = textMatcher(term);
	return rows.filter((row) =>
		fits(definitions.search()[row.__typename]?.(row, context) ?? textOf(row)),
	);
}

function sorted(rows: Row[], wanted: Fields | Fields[], context: Context): Row[] {
	const keys = [wanted].flat().map((one) => {
		const name = one.key ?? one.field;
		const own = rows[0] && definitions.sorts()[rows[0].__typename]?.[name];
		const field = camel(name);
		if (!own && rows.length && !rows.some((row) => field in row))
			throw notImplemented(`sort "${name}" of ${rows[0]?.__typename}`);
		const sign = /^desc/i.test(one.direction ?? "") ? -1 : 1;
		return { sign, read: (row: Row) => own?.(row, context) ?? row[field] };
	});
	const compare = (a: unknown, b: unknown) => {
		if (a === b) return 0;
		if (a == null) return 1;
		if (b == null) return -1;
		return typeof a === "string" ? a.localeCompare(String(b)) : Number(a) - Number(b);
	};
	return [...rows].sort((a, b) => {
		for (const { sign, read } of keys) {
			const order = sign * compare(read(a), read(b));
			if (order) return order;
		}
		return 0;
	});
}

/** Filters, searches and sorts by a list field's arguments. */
export function selectRecords(rows: Row[], args: Fields, context: Context): Row[] {
	const { filter, searchTerm, search: term = searchTerm, sort, ...others } = args;
	const conditions = Object.fromEntries(
		Object.entries(others).filter(([key]) => !paging.includes(key)),
	);
	const { searchTerm: inFilter, ...narrowing } = filter ?? {};
	let kept = narrow(rows, { ...conditions, ...narrowing }, context);
	for (const text of [term, inFilter]) if (text) kept = find(kept, text, context);
	return sort && [sort].flat().length ? sorted(kept, sort, context) : kept;
}

/** The 50 records that changed last. */
export const newestRecords = (rows: Row[]): Row[] =>
	[...rows].sort((a, b) => (b.updatedAt ?? "").localeCompare(a.updatedAt ?? "")).slice(0, 50);

/** Like `select`, for a business's long lists: without a page size or an order it returns only the newest records. */
export function selectNewestRecords(rows: Row[], args: Fields, context: Context): Row[] {
	const found = selectRecords(rows, args, context);
	return args.sort || args.first != null || args.last != null ? found : newestRecords(found);
}

/** One page of a connection, with at most `most` records. */
export function pageOf<T>(rows: T[], args: Fields = {}, most = Number.POSITIVE_INFINITY) {
	let from = args.after ? position(args.after) : (args.offset ?? 0);
	let to = rows.length;
	if (args.last != null) from = Math.max(from, to - Math.min(args.last, most));
	else to = Math.min(to, from + Math.min(args.first ?? args.limit ?? most, most));
	const nodes = rows.slice(from, to);
	return {
		nodes,
		edges: nodes.map((node, at) => ({ node, cursor: cursor(from + at + 1) })),
		pageInfo: {
			hasNextPage: to < rows.length,
			hasPreviousPage: from > 0,
			startCursor: nodes.length ? cursor(from + 1) : null,
			endCursor: nodes.length ? cursor(from + nodes.length) : null,
		},
		totalCount: rows.length,
	};
}
