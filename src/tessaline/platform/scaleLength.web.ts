import { scaleText } from "../theme";

/** Scales a length with the text size, such as the space for a label above a value. */
export const scaleLength = (points: number): number =>
	scaleText({ fontSize: points }).fontSize ?? points;
