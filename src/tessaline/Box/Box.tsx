import { View } from "react-native";
import { buildThemedStyles } from "../theme";
import type { BoxProps } from "./types";

const useStyles = buildThemedStyles((tokens) => ({
	background: { backgroundColor: tokens["color-surface--background"] },
}));

/** The grey background of a screen, behind its white cards. */
export function Box({ children }: BoxProps) {
	const styles = useStyles();
	return <View style={styles.background}>{children}</View>;
}
