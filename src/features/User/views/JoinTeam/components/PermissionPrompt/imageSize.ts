import { Dimensions } from "react-native";
import { isSmallestScreenHeight } from "@/components/FullCarousel";
import { device } from "@/platform/device";

const { width, height } = Dimensions.get("window");

/** The size of a slide's picture on the upright phone. It stays the same when the phone is turned. */
export const imageWidth = device.isTablet() ? 600 : Math.min(width, height);
export const imageHeight = (): number => {
	if (device.isTablet()) return 550;
	return Math.max(width, height) * (isSmallestScreenHeight ? 0.25 : 0.32);
};
