import { AppState } from "react-native";
import { filter, skip } from "rxjs";
import { isAppAway } from "@/utils/appState";
import { isDeviceOnline, online, restWanted } from "@/utils/network";
import { isOutage } from "./isOutage";

/** Seconds before each further attempt; the last one repeats. */
const PAUSES = [2, 5, 15, 30, 60];

/** All phones of a town lose their network at once, and find it again together. */
const SPREAD = 500;

/** A large answer keeps the phone busy for a moment, which would stop a screen halfway in. */
const TRANSITION = 400;

/** What is asked, for the screen that shows it. React Navigation's `navigation` is one. */
export interface Place {
	isFocused(): boolean;
	addListener(event: "focus", listener: () => void): () => void;
}

/**
 * Asks again what has just failed, until it is answered or refused: after a while, and at each return to the
 * screen, the app and the network. Nothing is asked while nobody looks, nor without a network, and a service
 * that comes back isn't met by all phones at once.
 *
 * `ask` is told whether somebody has just come back: then he may see that something is being fetched. Otherwise
 * nothing is to move until the answer is there. Returns what ends it.
 */
export function askUntilAnswered(
	ask: (isReturn: boolean) => Promise<unknown>,
	place?: Place,
): () => void {
	let attempts = 0;
	let isAsking = false;
	let isOver = false;
	/** Until then the service wants to be left alone, whoever comes back. */
	let restsUntil = 0;
	let timer: ReturnType<typeof setTimeout>;

	const attempt = async (isReturn: boolean) => {
		const isAwaited = !isAppAway() && isDeviceOnline() && place?.isFocused() !== false;
		// The next return goes on from here.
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

/** The same for what hasn't been asked yet. */
export function ask(question: () => Promise<unknown>): () => void {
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
