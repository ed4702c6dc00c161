import { scaleText } from "../theme";

/** A length that has to grow with the texts, such as the room for a label above a value. */
export const scaleLength = (points: number): number =>
	scaleText({ fontSize: points }).fontSize ?? points;
