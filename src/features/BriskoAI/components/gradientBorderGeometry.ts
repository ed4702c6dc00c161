export interface GradientBorderProps {
	width: number;
	height: number;
	stops: readonly { color: string; offset: number }[];
	animated: boolean;
}

// These are relative to the border's width and height.
const RADIUS_RATIO = 0.95;
/** How far the gradient's centre moves away from the border's centre. */
const ORBIT_RATIO = 0.2;
const STILL_OFFSET_RATIO = { x: 0.1, y: -0.04 };

export const ROTATION_MS = 3000;

/** The drawing is larger than the border on each side, so that it still covers the border when it moves. */
export const getDrawingFrame = (width: number, height: number) => ({
	width: width * (1 + 2 * ORBIT_RATIO),
	height: height * (1 + 2 * ORBIT_RATIO),
	left: -width * ORBIT_RATIO,
	top: -height * ORBIT_RATIO,
	/** Relative to the drawing's size. */
	radius: RADIUS_RATIO / (1 + 2 * ORBIT_RATIO),
});

/** The drawing's offset while it rotates. The angle is in radians. */
export const getRotatingOffset = (angle: number, width: number, height: number) => {
	"worklet";
	return { x: ORBIT_RATIO * Math.cos(angle) * width, y: ORBIT_RATIO * Math.sin(angle) * height };
};
/** The drawing's offset while it stands still. */
export const getStillOffset = (width: number, height: number) => ({
	x: STILL_OFFSET_RATIO.x * width,
	y: STILL_OFFSET_RATIO.y * height,
});
