import { Dimensions } from "react-native";
import { isSmallestScreenHeight } from "@/components/FullCarousel";
import { device } from "@/platform/device";

const screen = Dimensions.get("window");

/** The size of a slide's picture. It stays the same when the phone is turned. */
export const imageWidth = device.isTablet() ? 600 : screen.width;
export const imageHeight = (): number => {
	if (device.isTablet()) return 550;
	return screen.height * (isSmallestScreenHeight ? 0.25 : 0.32);
};
