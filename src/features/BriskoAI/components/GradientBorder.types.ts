export interface GradientBorderProps {
	width: number;
	height: number;
	stops: readonly { color: string; offset: number }[];
	animated: boolean;
}

/** In parts of the border's width and height. */
const RADIUS = 0.95;
const ORBIT = 0.2;
const STILL = { x: 0.1, y: -0.04 };
export const TURN = 3000;

/** The drawing reaches beyond the border on each side, so that it still covers it when it moves. */
export const drawingOf = (width: number, height: number) => ({
	width: width * (1 + 2 * ORBIT),
	height: height * (1 + 2 * ORBIT),
	left: -width * ORBIT,
	top: -height * ORBIT,
	/** In parts of the drawing. */
	radius: RADIUS / (1 + 2 * ORBIT),
});

/** How far the drawing stands from its place, while it turns and while it is still. */
export const placeAt = (phase: number, width: number, height: number) => {
	"worklet";
	return { x: ORBIT * Math.cos(phase) * width, y: ORBIT * Math.sin(phase) * height };
};
export const stillPlace = (width: number, height: number) => ({
	x: STILL.x * width,
	y: STILL.y * height,
});
