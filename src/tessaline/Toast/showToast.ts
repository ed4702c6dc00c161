import { tokens } from "../theme";
import type { ToastRequest, ToastSettings } from "./types";

export interface ShownToast extends Pick<ToastRequest, "message" | "action"> {
	/** In milliseconds. */
	duration: number;
	position: "bottom" | "top";
	/** The distance from the bottom edge. Defaults to the host's own. */
	bottomOffset?: number;
}

const TAB_BAR_HEIGHT = 64;

let isSilent = false;
export function configureToast({ silent }: ToastSettings): void {
	isSilent = silent;
}

let showInHost: ((toast: ShownToast | undefined) => void) | undefined;
/** Keeps a toast until the host has mounted. */
let waitingToast: ShownToast | undefined;

/** Registers the app's toast host. Returns a function that unregisters it. */
export function registerToastHost(show: (toast: ShownToast | undefined) => void): () => void {
	showInHost = show;
	if (waitingToast) show(waitingToast);
	waitingToast = undefined;
	return () => {
		if (showInHost === show) showInHost = undefined;
	};
}

/** A toast reports a step that may open a screen, so it may be slightly older than that screen. */
const NEW_TOAST_MS = 700;
let lastToastShownAt = 0;

const READING_MS_PER_CHARACTER = 200;
const MIN_DURATION_MS = 5000;
const MAX_DURATION_MS = 10_000;

export function showToast({
	message,
	bottomTabsVisible,
	position = "bottom",
	action,
}: ToastRequest): void {
	if (isSilent) return;
	const readingTime = Math.max(MIN_DURATION_MS, message.length * READING_MS_PER_CHARACTER);
	const toast: ShownToast = {
		message,
		action,
		duration: action ? MAX_DURATION_MS : Math.min(MAX_DURATION_MS, readingTime),
		position,
		bottomOffset: bottomTabsVisible ? TAB_BAR_HEIGHT + tokens["space-base"] : undefined,
	};
	lastToastShownAt = performance.now();
	if (showInHost) showInHost(toast);
	else waitingToast = toast;
}

/** Called when the user opens another screen: an older toast would cover its buttons. */
export function clearOldToast(): void {
	if (performance.now() - lastToastShownAt > NEW_TOAST_MS) clearToast();
}

/** Removes the toast, e.g. because it would cover a sheet that opens. */
export function clearToast(): void {
	waitingToast = undefined;
	showInHost?.(undefined);
}
