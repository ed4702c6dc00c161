/** Where something is at a moment of the film, and how much of it shows. */
export interface Moment {
	/** From 0 to 1. */
	at: number;
	y?: number;
	opacity?: number;
}

export const LENGTH = 4200;
/** The moment that those see who want stillness: the card lies on the phone, and the payment is made. */
export const STILL = 0.6;

/** What holds at a moment: the last thing said of it. */
export const stateAt = (moments: readonly Moment[], time: number): Moment =>
	moments.findLast(({ at }) => at <= time) ?? { at: 0 };
