import { useSyncExternalStore } from "react";
import { copy } from "../platform/copy";
import { tokens } from "../theme";
import type { ToastRequest, ToastSettings } from "./types";

export interface ShownToast {
	message: string;
	/** In milliseconds. */
	duration: number;
	position: "bottom" | "top";
	/** Above the lower edge; without it, the host's own. */
	bottomOffset?: number;
}

const settings = { silent: false, tabBarHeight: 64 };

export const configureToast = (changed: ToastSettings): void => {
	Object.assign(settings, changed);
};

let host: ((toast: ShownToast | undefined) => void) | undefined;
/** The host isn't there in the app's first frames. */
let waiting: ShownToast | undefined;

/** The toast host of the app receives every request; the answer ends that. */
export function receiveToasts(show: (toast: ShownToast | undefined) => void): () => void {
	host = show;
	if (waiting) show(waiting);
	waiting = undefined;
	return () => {
		if (host === show) host = undefined;
	};
}

/** How far a toast reaches up from the lower edge: what floats there makes room for it. */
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

/** A toast comes with the step that it tells of, so it may be a moment older than the screen it belongs to. */
const ARRIVAL = 700;
let shownAt = 0;

const timePerCharacter = 200;
const shortest = 5000;
const longest = 10_000;

export function showToast({ message, bottomTabsVisible, position = "bottom" }: ToastRequest): void {
	if (settings.silent) return;
	const toast: ShownToast = {
		message,
		duration: Math.min(longest, Math.max(shortest, message.length * timePerCharacter)),
		position,
		bottomOffset: bottomTabsVisible ? settings.tabBarHeight + tokens["space-base"] : undefined,
	};
	shownAt = performance.now();
	if (host) host(toast);
	else waiting = toast;
}

/** Somebody has gone on to another screen: what was told on the one before would lie over its buttons. */
export function leaveToast(): void {
	if (performance.now() - shownAt > ARRIVAL) clearToast();
}

/** Takes away the toast that shows: what opens now would lie below it. */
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
		// A browser may refuse; a toast would then claim what isn't so.
		() => undefined,
	);
}
