import { type RefObject, useEffect } from "react";
import type { FlatList } from "react-native";
import { useLatest } from "@/utils/useLatest";
import { reportPlaces } from "./Cell.web";

/**
 * Browsers keep the place by themselves only where a page has been scrolled, and never for what grows at
 * its very end. Here the newest row's growth is scrolled away before it is painted.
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
			// Several may have come at once: the one that was newest tells how far they have pushed it.
			const pushed = newest?.parentNode === content ? newest : row;
			const before = pushed === newest ? height : 0;
			const end = pushed ? pushed.offsetTop + pushed.offsetHeight : 0;
			// Who looks at the end sees what comes; who has scrolled up, or reads an answer, stays there.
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
