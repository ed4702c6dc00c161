import type { ReactNode } from "react";

/** Where something is at a moment of the film, and how much of it shows. */
export interface Moment {
	/** From 0 to 1. */
	at: number;
	/** How far down, as a share of the film's height. */
	y?: number;
	opacity?: number;
}

export const LENGTH = 4200;
/** The moment that those see who want stillness: the card lies on the phone, and the payment is made. */
export const STILL = 0.6;

/** What holds at a moment: the last thing said of it. */
export const stateAt = (moments: readonly Moment[], time: number): Moment =>
	moments.findLast(({ at }) => at <= time) ?? { at: 0 };

export interface LoopProps {
	/** Always the same ones. */
	moments: readonly Moment[];
	/** The film's side. */
	size: number;
	children: ReactNode;
}
