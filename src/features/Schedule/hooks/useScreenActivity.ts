import { useMemo } from "react";
import { pause } from "@/utils/pause";

/** How long nothing must have moved before the screen is idle. */
const IDLE_MS = 250;

/** Tells when nothing on a screen moves, so that work that would make it stutter can wait. */
export interface ScreenActivity {
	/** For the screen's outermost view. */
	touchHandlers: Record<
		"onTouchStart" | "onTouchMove" | "onTouchEnd" | "onTouchCancel",
		() => void
	>;
	/** A list scrolls on after the finger has left it. */
	onScroll: () => void;
	waitUntilIdle: () => Promise<void>;
}

export const useScreenActivity = (): ScreenActivity =>
	useMemo(() => {
		let isTouched = false;
		let movedAt = 0;
		const createTouchHandler = (isTouching: boolean) => () => {
			isTouched = isTouching;
			movedAt = Date.now();
		};
		return {
			touchHandlers: {
				onTouchStart: createTouchHandler(true),
				onTouchMove: createTouchHandler(true),
				onTouchEnd: createTouchHandler(false),
				onTouchCancel: createTouchHandler(false),
			},
			onScroll: () => {
				movedAt = Date.now();
			},
			waitUntilIdle: async () => {
				while (isTouched || Date.now() - movedAt < IDLE_MS) await pause(IDLE_MS);
			},
		};
	}, []);
