export interface GradientBorderProps {
	width: number;
	height: number;
	stops: readonly { color: string; offset: number }[];
	animated: boolean;
}

/** Relative to the border's width and height. */
const RADIUS = 0.95;
const ORBIT = 0.2;
const STILL = { x: 0.1, y: -0.04 };
export const TURN = 3000;

/** The drawing is larger than the border on each side, so that it still covers the border when it moves. */
export const drawingOf = (width: number, height: number) => ({
	width: width * (1 + 2 * ORBIT),
	height: height * (1 + 2 * ORBIT),
	left: -width * ORBIT,
	top: -height * ORBIT,
	/** Relative to the drawing's size. */
	radius: RADIUS / (1 + 2 * ORBIT),
});

/** The drawing's offset, while it turns and while it is still. */
export const placeAt = (phase: number, width: number, height: number) => {
	"worklet";
	return { x: ORBIT * Math.cos(phase) * width, y: ORBIT * Math.sin(phase) * height };
};
export const stillPlace = (width: number, height: number) => ({
	x: STILL.x * width,
	y: STILL.y * height,
});
