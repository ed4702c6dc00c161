import { type RefObject, useEffect } from "react";
import type { FlatList } from "react-native";
import { useLatest } from "@/utils/useLatest";
import { reportRowPositions } from "./Cell.web";

/**
 * Keeps the scroll position in browsers. They do so themselves only on a scrolled page, and never for content
 * that grows at its very end. So the growth of the newest row is compensated before it is painted.
 */
export function useKeepScrollPosition<Message>(
	listRef: RefObject<FlatList<Message> | null>,
	isEndFixed: boolean,
): void {
	const latestIsEndFixed = useLatest(isEndFixed);
	useEffect(() => {
		const scrollElement = listRef.current?.getScrollableNode() as unknown as HTMLElement;
		const content = scrollElement.firstElementChild as HTMLElement;
		scrollElement.style.setProperty("overflow-anchor", "none");
		const findNewestRow = () => content.firstElementChild as HTMLElement | null;
		let previousNewestRow = findNewestRow();
		let previousNewestHeight = previousNewestRow?.offsetHeight ?? 0;
		const observer = new ResizeObserver(() => {
			const newestRow = findNewestRow();
			// Several messages may arrive at once. The previously newest row shows how far they have moved it.
			const referenceRow =
				previousNewestRow?.parentNode === content ? previousNewestRow : newestRow;
			const previousEnd = referenceRow === previousNewestRow ? previousNewestHeight : 0;
			const currentEnd = referenceRow ? referenceRow.offsetTop + referenceRow.offsetHeight : 0;
			// Follows new messages at the end, unless the user has scrolled up or is reading an answer.
			const isFollowing =
				scrollElement.scrollTop < 1 &&
				(newestRow !== previousNewestRow || latestIsEndFixed.current);
			previousNewestRow = newestRow;
			previousNewestHeight = newestRow?.offsetHeight ?? 0;
			if (!isFollowing) scrollElement.scrollTop += currentEnd - previousEnd;
			reportRowPositions(content.children);
		});
		observer.observe(content);
		return () => observer.disconnect();
	}, [listRef]);
}
