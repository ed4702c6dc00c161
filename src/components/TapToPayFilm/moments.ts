import type { ReactNode } from "react";

/** The position and opacity of an element at a moment of the animation. */
export interface Moment {
	/** From 0 to 1. */
	at: number;
	/** How far down, as a share of the film's height. */
	y?: number;
	opacity?: number;
}

export const LENGTH = 4200;
/** The moment for users who prefer reduced motion: the card is on the phone, and the payment is made. */
export const STILL = 0.6;

/** The state at a given time: the latest moment before it. */
export const stateAt = (moments: readonly Moment[], time: number): Moment =>
	moments.findLast(({ at }) => at <= time) ?? { at: 0 };

export interface LoopProps {
	/** Must not change. */
	moments: readonly Moment[];
	/** The side of the square animation. */
	size: number;
	children: ReactNode;
}
