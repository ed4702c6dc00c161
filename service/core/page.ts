import type { Fields } from "./types";

/** The cursor after that many rows of the list. */
const cursorAt = (position: number) => Buffer.from(String(position)).toString("base64url");
const positionOf = (cursor: string) => Number(Buffer.from(cursor, "base64").toString());

/** One page of a connection, with at most `maxSize` rows. */
export function pageOf<T>(rows: T[], args: Fields = {}, maxSize = Number.POSITIVE_INFINITY) {
	let start = args.after ? positionOf(args.after) : (args.offset ?? 0);
	let end = rows.length;
	if (args.last != null) start = Math.max(start, end - Math.min(args.last, maxSize));
	else end = Math.min(end, start + Math.min(args.first ?? args.limit ?? maxSize, maxSize));
	const nodes = rows.slice(start, end);
	return {
		nodes,
		edges: nodes.map((node, index) => ({ node, cursor: cursorAt(start + index + 1) })),
		pageInfo: {
			hasNextPage: end < rows.length,
			hasPreviousPage: start > 0,
			startCursor: nodes.length ? cursorAt(start + 1) : null,
			endCursor: nodes.length ? cursorAt(start + nodes.length) : null,
		},
		totalCount: rows.length,
	};
}
