import { View } from "react-native";
import { buildThemedStyles } from "../theme";
import type { BoxProps } from "./types";

const useStyles = buildThemedStyles((tokens) => ({
	ground: { backgroundColor: tokens["color-surface--background"] },
}));

/** The ground on which the white bands of a screen lie. */
export const Box = ({ children }: BoxProps) => <View style={useStyles().ground}>{children}</View>;
