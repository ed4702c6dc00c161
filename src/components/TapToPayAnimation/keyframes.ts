import type { ReactNode } from "react";

/** The position and opacity of an element at a moment of the animation. */
export interface Keyframe {
	/** From 0 to 1. */
	time: number;
	/** How far down, as a share of the animation's height. */
	y?: number;
	opacity?: number;
}

export const LOOP_MS = 4200;
/** The moment for users who prefer reduced motion: the card is on the phone, and the payment is made. */
export const REDUCED_MOTION_TIME = 0.6;

/** The state at a given time: the latest keyframe before it. */
export const keyframeAt = (keyframes: readonly Keyframe[], currentTime: number): Keyframe =>
	keyframes.findLast(({ time }) => time <= currentTime) ?? { time: 0 };

export interface LoopProps {
	/** Must not change. */
	keyframes: readonly Keyframe[];
	/** The side of the square animation. */
	size: number;
	children: ReactNode;
}
