import { Dimensions } from "react-native";

/** Measured once, so that the layout doesn't change when the phone is rotated. */
export const isSmallestScreenHeight = Dimensions.get("window").height < 650;
