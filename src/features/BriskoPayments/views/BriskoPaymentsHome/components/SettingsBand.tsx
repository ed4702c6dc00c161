import type { PropsWithChildren } from "react";
import { View } from "react-native";
import { buildThemedStyles } from "@/tessaline";

/** A group of settings on a white band from edge to edge. */
export function SettingsBand({ children }: PropsWithChildren) {
	const styles = useStyles();
	return <View style={styles.band}>{children}</View>;
}

const useStyles = buildThemedStyles((tokens) => ({
	band: {
		gap: tokens["space-slim"],
		padding: tokens["space-base"],
		marginBottom: tokens["space-small"],
		backgroundColor: tokens["color-surface"],
	},
}));
