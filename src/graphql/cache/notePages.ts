import { decodedId, encodedId } from "@/utils/encodedId";

export interface PageInfo {
	/** Null if the list is empty. */
	endCursor?: string | null;
}

/** The service's cursors encode a note's position in the list, which begins at 1. */
const cursorOf = (position: number) => encodedId(position).replace(/=+$/, "");

/** More notes may follow even if there are fewer than requested: the service may limit the page. */
export const firstPageInfo = (noteCount: number) => ({
	startCursor: cursorOf(1),
	endCursor: cursorOf(noteCount),
	hasNextPage: true,
	__typename: "PageInfo",
});

/** The page info of a list that has gained `addedCount` notes, or has lost them if it is negative. */
export function shiftPageInfo(pageInfo: PageInfo | null | undefined, addedCount: number) {
	if (pageInfo?.endCursor === undefined) return pageInfo;
	const oldEndPosition = pageInfo.endCursor ? decodedId(pageInfo.endCursor) : 0;
	const endPosition = oldEndPosition + addedCount;
	return endPosition > 0 ? { ...pageInfo, endCursor: cursorOf(endPosition) } : pageInfo;
}
