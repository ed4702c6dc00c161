import { AppState } from "react-native";
import { filter, skip } from "rxjs";
import { isAppAway } from "@/utils/appState";
import { isDeviceOnline, online, restWanted } from "@/utils/network";
import { isOutage } from "./isOutage";

/** Pauses before the retries, in seconds. The last one repeats. */
const PAUSES = [2, 5, 15, 30, 60];

/** Jitter in ms after a reconnection, since all phones in an area may reconnect at the same moment. */
const SPREAD = 500;

/** Waits for the screen's transition: processing a large response would make it stutter. */
const TRANSITION = 400;

/** The screen that shows the result, such as React Navigation's `navigation`. */
export interface Place {
	isFocused(): boolean;
	addListener(event: "focus", listener: () => void): () => void;
}

/**
 * Retries a failed query until it is answered or refused: after growing pauses, and whenever the user returns
 * to the screen or the app, or the phone is online again. It doesn't retry while the screen is hidden or the
 * phone is offline. Pauses have jitter, so that phones don't all retry at once.
 *
 * `ask` gets `true` if the user has just returned, and may then show a loading state. Otherwise the screen
 * must not change before the answer. Returns a function that stops the retries.
 */
export function askUntilAnswered(
	ask: (isReturn: boolean) => Promise<unknown>,
	place?: Place,
): () => void {
	let attempts = 0;
	let isAsking = false;
	let isOver = false;
	/** Time until which the service wants no requests (`Retry-After`), even if the user returns. */
	let restsUntil = 0;
	let timer: ReturnType<typeof setTimeout>;

	const attempt = async (isReturn: boolean) => {
		const isAwaited = !isAppAway() && isDeviceOnline() && place?.isFocused() !== false;
		// The next return to the screen, the app or the network retries.
		if (isAsking || isOver || !isAwaited) return;
		clearTimeout(timer);
		isAsking = true;
		try {
			await ask(isReturn);
			stop();
		} catch (error) {
			isAsking = false;
			restsUntil = Date.now() + restWanted(error);
			if (isOutage(error)) wait();
			else stop();
		}
	};
	const attemptIn = (pause: number, isReturn: boolean) => {
		clearTimeout(timer);
		timer = setTimeout(() => attempt(isReturn), Math.max(pause, restsUntil - Date.now()));
	};
	const wait = () => {
		if (isOver) return;
		const seconds = PAUSES[Math.min(attempts++, PAUSES.length - 1)] ?? 0;
		attemptIn(seconds * 1000 * (0.8 + Math.random() / 5), false);
	};
	const comeBack = (pause = 0) => {
		attempts = 0;
		attemptIn(pause, true);
	};

	const app = AppState.addEventListener("change", (state) => state === "active" && comeBack());
	const network = online
		.pipe(skip(1), filter(Boolean))
		.subscribe(() => comeBack(Math.random() * SPREAD));
	const leave = place?.addListener("focus", () => comeBack(TRANSITION));
	const stop = () => {
		isOver = true;
		clearTimeout(timer);
		app.remove();
		network.unsubscribe();
		leave?.();
	};
	wait();
	return stop;
}

/** Runs a query now, and retries it as above if it fails. Returns a function that stops the retries. */
export function askAndRetry(question: () => Promise<unknown>): () => void {
	let end: (() => void) | undefined;
	let isOver = false;
	question().catch((error) => {
		if (!isOver && isOutage(error)) end = askUntilAnswered(question);
	});
	return () => {
		isOver = true;
		end?.();
	};
}
