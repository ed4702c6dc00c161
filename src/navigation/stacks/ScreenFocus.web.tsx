import { useIsFocused } from "@react-navigation/native";
import { useLayoutEffect, useRef } from "react";
import { headerIdOf } from "@/components/NavigationHeader";
import { navigationRef } from "../routes/navigationRef";

/** How long to look for a heading at short intervals: a loading screen may get or replace it late. */
const ARRIVAL = 5000;
const PAUSE = 100;
const LONG_PAUSE = 500;

const isVisible = (element: Element | null | undefined): element is HTMLElement =>
	element instanceof HTMLElement && element.checkVisibility({ visibilityProperty: true });

const isTextField = (element: Element) => element.matches("input, textarea, [contenteditable]");

interface Level {
	index?: number;
	routes: readonly { key?: string; state?: Level }[];
}

const shown = new Set<string>();

/** The innermost of the visible screens, which may be nested. */
function innermost() {
	let found: string | undefined;
	let state = navigationRef.getRootState() as Level | undefined;
	while (state) {
		const route: Level["routes"][number] | undefined = state.routes[state.index ?? 0];
		if (route?.key && shown.has(route.key)) found = route.key;
		state = route?.state;
	}
	return found;
}

/** The element that has replaced a pressed button, e.g. "Completed" instead of "Complete Visit". */
const findPressable = (spot: DOMRect | undefined) =>
	spot &&
	document
		.elementFromPoint(spot.x + spot.width / 2, spot.y + spot.height / 2)
		?.closest<HTMLElement>("button, a, [role][tabindex='0']");

const findHeading = (screen: string) => {
	const headings = (within: ParentNode | null) => [
		...(within?.querySelectorAll<HTMLElement>("h1, h2, h3, [role=heading]") ?? []),
	];
	const own = headings(document.getElementById(headerIdOf(screen)));
	return [...own, ...headings(document)].find(isVisible);
};

/**
 * Browsers lose the focus when a screen opens or the pressed button disappears: keyboards and screen readers would
 * start at the top of the page. This moves it to the heading, to what replaced the button, or on the way back to the
 * element that had it. It never takes the focus from another element, or after a click on the background.
 */
export function ScreenFocus({ screen }: { screen: string }) {
	const isFocused = useIsFocused();
	// A weak reference, since the element may belong to a closed menu or sheet, which would stay in memory.
	const place = useRef<WeakRef<HTMLElement>>(null);
	// The app's first screen doesn't take the focus.
	const isFirst = useRef(!navigationRef.isReady());
	useLayoutEffect(() => {
		if (!isFocused) return;
		shown.add(screen);
		const start = performance.now();
		const left = place.current?.deref();
		let last: HTMLElement | undefined;
		let spot: DOMRect | undefined;
		let isSettled = isFirst.current;
		isFirst.current = false;
		const isSomewhere = () => {
			const now = document.activeElement;
			// Nested screens, and screens above this one, handle the focus themselves.
			if (innermost() !== screen) return true;
			if (now === document.body || !isVisible(now)) return false;
			last = now;
			spot = now.getBoundingClientRect();
			isSettled = true;
			return true;
		};
		const look = () => {
			timer = setTimeout(look, performance.now() - start < ARRIVAL ? PAUSE : LONG_PAUSE);
			if (isSomewhere() || (isSettled && (!last || isVisible(last)))) return;
			const canReturn = !isSettled && isVisible(left) && !isTextField(left);
			const next = (canReturn ? left : findPressable(spot)) ?? findHeading(screen);
			if (!next) return;
			if (next.tabIndex < 0) {
				next.tabIndex = -1;
				next.style.outline = "none";
			}
			next.focus({ preventScroll: true });
		};
		let timer = setTimeout(look, PAUSE);
		document.addEventListener("focusin", isSomewhere);
		return () => {
			document.removeEventListener("focusin", isSomewhere);
			clearTimeout(timer);
			shown.delete(screen);
			// The browser may already have removed the focus together with the screen.
			if (last) place.current = new WeakRef(last);
		};
	}, [isFocused, screen]);
	return null;
}
