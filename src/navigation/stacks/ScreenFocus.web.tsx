import { useIsFocused } from "@react-navigation/native";
import { useLayoutEffect, useRef } from "react";
import { headerIdOf } from "@/components/NavigationHeader";
import { navigationRef } from "../routes/navigationRef";

/** A screen may still have to load before it has a heading, or draw another one once it has. */
const PATIENCE = 5000;
const PAUSE = 100;

const isVisible = (element: Element | null | undefined) =>
	element instanceof HTMLElement && element.checkVisibility({ visibilityProperty: true });

const isTextField = (element: Element) => element.matches("input, textarea, [contenteditable]");

const findHeading = (screen: string) => {
	const headings = (within: ParentNode | null) => [
		...(within?.querySelectorAll<HTMLElement>("h1, h2, h3, [role=heading]") ?? []),
	];
	const own = headings(document.getElementById(headerIdOf(screen)));
	return [...own, ...headings(document)].find(isVisible);
};

/**
 * Browsers leave the focus nowhere when a screen opens: keys and screen readers would start at the top of
 * the page. Its heading takes it, and on the way back the place that was left. It is never taken from
 * somebody who is somewhere already.
 */
export function ScreenFocus({ screen }: { screen: string }) {
	const isFocused = useIsFocused();
	const place = useRef<Element>(null);
	// Nobody has come to the screen that the app starts with.
	const isFirst = useRef(!navigationRef.isReady());
	useLayoutEffect(() => {
		if (!isFocused) return;
		const end = performance.now() + PATIENCE;
		let timer: ReturnType<typeof setTimeout> | undefined;
		let own: HTMLElement | undefined;
		const take = () => {
			const now = document.activeElement;
			const isTaken = now !== document.body && now !== own && isVisible(now);
			if (isTaken || performance.now() > end) return;
			timer = setTimeout(take, PAUSE);
			if (own && now === own && isVisible(own)) return;
			const left = place.current;
			if (left instanceof HTMLElement && isVisible(left) && !isTextField(left)) own = left;
			else {
				own = findHeading(screen);
				if (!own) return;
				own.tabIndex = -1;
				own.style.outline = "none";
			}
			own.focus({ preventScroll: true });
		};
		if (!isFirst.current) timer = setTimeout(take, PAUSE);
		isFirst.current = false;
		return () => {
			clearTimeout(timer);
			place.current = document.activeElement;
		};
	}, [isFocused, screen]);
	return null;
}
