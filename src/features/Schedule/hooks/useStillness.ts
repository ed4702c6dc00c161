import { useMemo } from "react";
import { pause } from "@/utils/pause";

/** How long nothing must have moved. */
const REST = 250;

/** Tells when a screen is at rest, so that work that would make it stutter can wait. */
export interface Stillness {
	/** For the screen's outermost view. */
	touches: Record<"onTouchStart" | "onTouchMove" | "onTouchEnd" | "onTouchCancel", () => void>;
	/** A list scrolls on after the finger has left it. */
	onMove: () => void;
	whenStill: () => Promise<void>;
}

export const useStillness = (): Stillness =>
	useMemo(() => {
		let isTouched = false;
		let movedAt = 0;
		const move = (touched: boolean) => () => {
			isTouched = touched;
			movedAt = Date.now();
		};
		return {
			touches: {
				onTouchStart: move(true),
				onTouchMove: move(true),
				onTouchEnd: move(false),
				onTouchCancel: move(false),
			},
			onMove: () => {
				movedAt = Date.now();
			},
			whenStill: async () => {
				while (isTouched || Date.now() - movedAt < REST) await pause(REST);
			},
		};
	}, []);
