import { type RefObject, useEffect } from "react";
import type { FlatList } from "react-native";
import { useLatest } from "@/utils/useLatest";
import { reportPlaces } from "./Cell.web";

/**
 * Keeps the scroll position in browsers. They do so themselves only on a scrolled page, and never for content
 * that grows at its very end. So the growth of the newest row is compensated before it is painted.
 */
export function useKeepPlace(list: RefObject<FlatList | null>, isEndFixed: boolean): void {
	const latest = useLatest(isEndFixed);
	useEffect(() => {
		const scroller = list.current?.getScrollableNode() as unknown as HTMLElement;
		const content = scroller.firstElementChild as HTMLElement;
		scroller.style.setProperty("overflow-anchor", "none");
		const newestRow = () => content.firstElementChild as HTMLElement | null;
		let newest = newestRow();
		let height = newest?.offsetHeight ?? 0;
		const observer = new ResizeObserver(() => {
			const row = newestRow();
			// Several messages may arrive at once. The previously newest row shows how far they have moved it.
			const pushed = newest?.parentNode === content ? newest : row;
			const before = pushed === newest ? height : 0;
			const end = pushed ? pushed.offsetTop + pushed.offsetHeight : 0;
			// Follows new messages at the end, unless the user has scrolled up or is reading an answer.
			const follows = scroller.scrollTop < 1 && (row !== newest || latest.current);
			newest = row;
			height = row?.offsetHeight ?? 0;
			if (!follows) scroller.scrollTop += end - before;
			reportPlaces(content.children);
		});
		observer.observe(content);
		return () => observer.disconnect();
	}, [list]);
}
