import { box, circle, type Shape } from "@/components/Picture";

/** The circle behind everything else. The pictures are drawn on a grid of 320 × 320. */
export const background: Shape = { path: circle(160, 160, 150), fill: "blue--lightest" };

/** A bar that stands for a line of text. */
export const textLine = (
	x: number,
	y: number,
	width: number,
	fill: Shape["fill"] = "greyBlue--light",
): Shape => ({ path: box(x, y, width, 9, 4.5), fill });
