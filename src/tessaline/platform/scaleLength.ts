import { PixelRatio } from "react-native";
import { MAX_TEXT_SCALE } from "../theme";

/** A length that has to grow with the texts, such as the room for a label above a value. */
export const scaleLength = (points: number): number =>
	points * Math.min(PixelRatio.getFontScale(), MAX_TEXT_SCALE);
