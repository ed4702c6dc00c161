import { Dimensions } from "react-native";

const { width, height } = Dimensions.get("window");

/** Of the upright phone, so that the layout doesn't change when it is turned. */
export const isSmallestScreenHeight = Math.max(width, height) < 650;
