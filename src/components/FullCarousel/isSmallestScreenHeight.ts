import { Dimensions } from "react-native";

/** Measured once: turning the phone doesn't change the layout under somebody's finger. */
export const isSmallestScreenHeight = Dimensions.get("window").height < 650;
