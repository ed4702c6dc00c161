import { AppState } from "react-native";
import { filter, skip } from "rxjs";
import { isAppInBackground } from "@/utils/appState";
import { getRetryAfterMs, isDeviceOnline, onlineStatus } from "@/utils/network";
import { isTemporaryFailure } from "./isTemporaryFailure";

/** Pauses before the first retries. */
const PAUSES_SECONDS = [2, 5, 15, 30];
const LONGEST_PAUSE_SECONDS = 60;

/** Jitter in ms after a reconnection, since all phones in an area may reconnect at the same moment. */
const RECONNECT_JITTER_MS = 500;

/** Waits for the screen's transition: processing a large response would make it stutter. */
const TRANSITION_MS = 400;

/** The screen that shows the result, such as React Navigation's `navigation`. */
export interface ScreenFocus {
	isFocused(): boolean;
	addListener(event: "focus", listener: () => void): () => void;
}

/**
 * Retries a failed query until it is answered or refused: after growing pauses, and whenever the user returns
 * to the screen or the app, or the phone is online again. It doesn't retry while the screen is hidden or the
 * phone is offline. Pauses have jitter, so that phones don't all retry at once.
 *
 * `runQuery` gets `true` if the user has just returned, and may then show a loading state. Otherwise the screen
 * must not change before the result. Returns a function that stops the retries.
 */
export function retryQuery(
	runQuery: (isReturn: boolean) => Promise<unknown>,
	screen?: ScreenFocus,
): () => void {
	let attempts = 0;
	let isRunning = false;
	let isStopped = false;
	/** Time until which the service wants no requests (`Retry-After`), even if the user returns. */
	let earliestRetryAt = 0;
	let timer: ReturnType<typeof setTimeout>;

	const attempt = async (isReturn: boolean) => {
		const canRetry = !isAppInBackground() && isDeviceOnline() && screen?.isFocused() !== false;
		// The next return to the screen, the app or the network retries.
		if (isRunning || isStopped || !canRetry) return;
		clearTimeout(timer);
		isRunning = true;
		try {
			await runQuery(isReturn);
			stop();
		} catch (error) {
			isRunning = false;
			earliestRetryAt = Date.now() + getRetryAfterMs(error);
			if (isTemporaryFailure(error)) scheduleRetry();
			else stop();
		}
	};
	const scheduleAttempt = (pause: number, isReturn: boolean) => {
		clearTimeout(timer);
		timer = setTimeout(() => attempt(isReturn), Math.max(pause, earliestRetryAt - Date.now()));
	};
	const scheduleRetry = () => {
		if (isStopped) return;
		const seconds = PAUSES_SECONDS[attempts] ?? LONGEST_PAUSE_SECONDS;
		attempts++;
		scheduleAttempt(seconds * 1000 * (0.8 + Math.random() / 5), false);
	};
	const retrySoon = (pause = 0) => {
		attempts = 0;
		scheduleAttempt(pause, true);
	};

	const appStateListener = AppState.addEventListener("change", (state) => {
		if (state === "active") retrySoon();
	});
	const onlineSubscription = onlineStatus
		.pipe(skip(1), filter(Boolean))
		.subscribe(() => retrySoon(Math.random() * RECONNECT_JITTER_MS));
	const removeFocusListener = screen?.addListener("focus", () => retrySoon(TRANSITION_MS));
	const stop = () => {
		isStopped = true;
		clearTimeout(timer);
		appStateListener.remove();
		onlineSubscription.unsubscribe();
		removeFocusListener?.();
	};
	scheduleRetry();
	return stop;
}

/** Runs a query now, and retries it as above if it fails. Returns a function that stops the retries. */
export function queryWithRetry(runQuery: () => Promise<unknown>): () => void {
	let stopRetrying: (() => void) | undefined;
	let isStopped = false;
	runQuery().catch((error) => {
		if (!isStopped && isTemporaryFailure(error)) stopRetrying = retryQuery(runQuery);
	});
	return () => {
		isStopped = true;
		stopRetrying?.();
	};
}
