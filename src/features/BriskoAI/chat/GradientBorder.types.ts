export interface GradientBorderProps {
	width: number;
	height: number;
	inset: number;
	radius: number;
	strokeWidth: number;
	stops: readonly { color: string; offset: number }[];
	animated: boolean;
}

/** In parts of the drawing's width and height. */
export const RADIUS = 0.95;
export const STILL = { cx: 0.6, cy: 0.46 };
export const TURN = 3000;
