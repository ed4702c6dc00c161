import { useSyncExternalStore } from "react";
import { copy } from "../platform/copy";
import { tokens } from "../theme";
import type { ToastRequest, ToastSettings } from "./types";

export interface ShownToast extends Pick<ToastRequest, "message" | "action"> {
	/** In milliseconds. */
	duration: number;
	position: "bottom" | "top";
	/** The distance from the bottom edge. Defaults to the host's own. */
	bottomOffset?: number;
}

const settings = { silent: false, tabBarHeight: 64 };

export const configureToast = (changed: ToastSettings): void => {
	Object.assign(settings, changed);
};

let host: ((toast: ShownToast | undefined) => void) | undefined;
/** Keeps a toast until the host has mounted. */
let waiting: ShownToast | undefined;

/** Registers the app's toast host. Returns a function that unregisters it. */
export function receiveToasts(show: (toast: ShownToast | undefined) => void): () => void {
	host = show;
	if (waiting) show(waiting);
	waiting = undefined;
	return () => {
		if (host === show) host = undefined;
	};
}

/** How far a toast extends from the bottom edge. Floating elements move up by this height. */
let reach = 0;
const listeners = new Set<() => void>();
const listen = (listener: () => void) => {
	listeners.add(listener);
	return () => void listeners.delete(listener);
};
export function noteToastReach(points: number): void {
	reach = points;
	for (const listener of listeners) listener();
}
export const useToastReach = (): number => useSyncExternalStore(listen, () => reach);

/** A toast reports a step that may open a screen, so it may be slightly older than that screen. In ms. */
const ARRIVAL = 700;
let shownAt = 0;

const timePerCharacter = 200;
const shortest = 5000;
const longest = 10_000;

export function showToast({
	message,
	bottomTabsVisible,
	position = "bottom",
	action,
}: ToastRequest): void {
	if (settings.silent) return;
	const readingTime = Math.max(shortest, message.length * timePerCharacter);
	const toast: ShownToast = {
		message,
		action,
		duration: action ? longest : Math.min(longest, readingTime),
		position,
		bottomOffset: bottomTabsVisible ? settings.tabBarHeight + tokens["space-base"] : undefined,
	};
	shownAt = performance.now();
	if (host) host(toast);
	else waiting = toast;
}

/** Called when the user opens another screen: an older toast would cover its buttons. */
export function leaveToast(): void {
	if (performance.now() - shownAt > ARRIVAL) clearToast();
}

/** Removes the toast, e.g. because it would cover a sheet that opens. */
export function clearToast(): void {
	waiting = undefined;
	host?.(undefined);
}

export function copyTextToClipboard(
	text: string,
	toast?: Pick<ToastRequest, "message" | "bottomTabsVisible">,
): void {
	copy(text).then(
		(isCopied) => isCopied && toast && showToast(toast),
		// A browser may refuse to copy; then no toast is shown.
		() => undefined,
	);
}
