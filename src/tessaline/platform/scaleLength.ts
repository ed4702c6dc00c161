import { PixelRatio } from "react-native";
import { MAX_TEXT_SCALE } from "../theme";

/** Scales a length with the text size, such as the space for a label above a value. */
export const scaleLength = (points: number): number =>
	points * Math.min(PixelRatio.getFontScale(), MAX_TEXT_SCALE);
