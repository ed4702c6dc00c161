import { Platform } from "react-native";
import type { PictureSize } from "@/platform/pictures";
import type { ImageQuality } from "./types";

const isIos = Platform.OS === "ios";

/** The size of pictures that are sent to the service. */
export const IMAGE_QUALITY_OPTIONS: Record<ImageQuality, PictureSize> = {
	original: {},
	large: { longestSide: isIos ? 1280 : 2048, quality: isIos ? 0.6 : 0.7 },
	small: { longestSide: 1080, quality: 1 },
};
