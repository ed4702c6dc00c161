import { useIsFocused } from "@react-navigation/native";
import { useLayoutEffect, useRef } from "react";
import { headerIdOf } from "@/components/NavigationHeader";
import { navigationRef } from "../routes/navigationRef";

/** For this time, the screen is checked often: a loading screen may get or replace its heading late. */
const FREQUENT_CHECKS_MS = 5000;
const FREQUENT_INTERVAL_MS = 100;
const LATER_INTERVAL_MS = 500;

const isVisible = (element: Element | null | undefined): element is HTMLElement =>
	element instanceof HTMLElement && element.checkVisibility({ visibilityProperty: true });

const isTextField = (element: Element) => element.matches("input, textarea, [contenteditable]");

interface Navigator {
	index?: number;
	routes: readonly { key?: string; state?: Navigator }[];
}

/** The route keys of the screens that are visible. */
const visibleScreens = new Set<string>();

/** Visible screens may be nested. */
function findInnermostScreen(): string | undefined {
	let innermost: string | undefined;
	let navigator = navigationRef.getRootState() as Navigator | undefined;
	while (navigator) {
		const route: Navigator["routes"][number] | undefined = navigator.routes[navigator.index ?? 0];
		if (route?.key && visibleScreens.has(route.key)) innermost = route.key;
		navigator = route?.state;
	}
	return innermost;
}

/** Finds what has replaced a pressed button, e.g. "Completed" instead of "Complete Visit". */
function findPressableIn({ x, y, width, height }: DOMRect): HTMLElement | null | undefined {
	const element = document.elementFromPoint(x + width / 2, y + height / 2);
	return element?.closest<HTMLElement>("button, a, [role][tabindex='0']");
}

function findHeading(routeKey: string): HTMLElement | undefined {
	const selector = "h1, h2, h3, [role=heading]";
	const header = document.getElementById(headerIdOf(routeKey));
	const headerHeadings = header?.querySelectorAll<HTMLElement>(selector) ?? [];
	const allHeadings = document.querySelectorAll<HTMLElement>(selector);
	return [...headerHeadings, ...allHeadings].find(isVisible);
}

function focusElement(element: HTMLElement): void {
	if (element.tabIndex < 0) {
		// A heading can only take the focus with this attribute.
		element.tabIndex = -1;
		element.style.outline = "none";
	}
	element.focus({ preventScroll: true });
}

/**
 * Browsers lose the focus when a screen opens or the pressed button disappears: keyboards and screen readers would
 * start at the top of the page. This moves it to the heading, to what replaced the button, or on the way back to the
 * element that had it. It never takes the focus from another element, or after a click on the background.
 */
export function ScreenFocus({ routeKey }: { routeKey: string }) {
	const isFocused = useIsFocused();
	// A weak reference, since the element may belong to a closed menu or sheet, which would stay in memory.
	const elementBeforeLeaving = useRef<WeakRef<HTMLElement>>(null);
	// The app's first screen doesn't take the focus.
	const isFirstScreen = useRef(!navigationRef.isReady());
	useLayoutEffect(() => {
		if (!isFocused) return;
		visibleScreens.add(routeKey);
		const openedAt = performance.now();
		const previousElement = elementBeforeLeaving.current?.deref();
		let lastElement: HTMLElement | undefined;
		let lastElementArea: DOMRect | undefined;
		let hasHadFocus = isFirstScreen.current;
		isFirstScreen.current = false;

		/** Remembers the focused element. Returns false if nothing has the focus, and this screen has to move it. */
		const checkFocus = (): boolean => {
			// Nested screens, and screens above this one, handle the focus themselves.
			if (findInnermostScreen() !== routeKey) return true;
			const element = document.activeElement;
			if (element === document.body || !isVisible(element)) return false;
			lastElement = element;
			lastElementArea = element.getBoundingClientRect();
			hasHadFocus = true;
			return true;
		};
		const findNextElement = () => {
			const canReturn = !hasHadFocus && isVisible(previousElement) && !isTextField(previousElement);
			if (canReturn) return previousElement;
			const replacement = lastElementArea && findPressableIn(lastElementArea);
			return replacement ?? findHeading(routeKey);
		};
		const restoreFocus = () => {
			const isNew = performance.now() - openedAt < FREQUENT_CHECKS_MS;
			timer = setTimeout(restoreFocus, isNew ? FREQUENT_INTERVAL_MS : LATER_INTERVAL_MS);
			if (checkFocus()) return;
			// The user has clicked on the background.
			if (hasHadFocus && (!lastElement || isVisible(lastElement))) return;
			const nextElement = findNextElement();
			if (nextElement) focusElement(nextElement);
		};
		let timer = setTimeout(restoreFocus, FREQUENT_INTERVAL_MS);
		document.addEventListener("focusin", checkFocus);
		return () => {
			document.removeEventListener("focusin", checkFocus);
			clearTimeout(timer);
			visibleScreens.delete(routeKey);
			// The browser may already have removed the focus together with the screen.
			if (lastElement) elementBeforeLeaving.current = new WeakRef(lastElement);
		};
	}, [isFocused, routeKey]);
	return null;
}
