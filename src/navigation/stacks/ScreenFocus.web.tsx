import { useIsFocused } from "@react-navigation/native";
import { useLayoutEffect, useRef } from "react";
import { headerIdOf } from "@/components/NavigationHeader";
import { navigationRef } from "../routes/navigationRef";

/** While a screen loads, it may not have a heading yet, or draw another one once it knows more. */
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

/** Of the shown screens, which hold each other, the one that holds none. */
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

/** What has taken the place of a pressed button: "Completed" that of "Complete Visit". */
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
 * Browsers leave the focus nowhere when a screen opens or the pressed button goes: keys and screen readers
 * would start at the top of the page. The heading takes it, or what stands where the button was, and on the
 * way back the place that was left. It is never taken from somebody who is somewhere already, or who has pressed beside everything.
 */
export function ScreenFocus({ screen }: { screen: string }) {
	const isFocused = useIsFocused();
	// The menu or sheet that it belongs to may be gone by then: holding it would keep all of that in memory.
	const place = useRef<WeakRef<HTMLElement>>(null);
	// Nobody has come to the screen that the app starts with.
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
			// The screens within this one, and one that has just come over it, take care of themselves.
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
			// By now the browser may have taken the focus away with the screen.
			if (last) place.current = new WeakRef(last);
		};
	}, [isFocused, screen]);
	return null;
}
