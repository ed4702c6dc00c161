import { Children, type ReactNode } from "react";
import { View } from "react-native";
import { buildThemedStyles } from "@/tessaline";

/** Groups related fields. */
export function FieldGroup({ children }: { children: ReactNode }) {
	const styles = useStyles();
	return Children.toArray(children).length ? <View style={styles.group}>{children}</View> : null;
}

const useStyles = buildThemedStyles((tokens) => ({
	group: {
		gap: tokens["space-small"],
		marginBottom: tokens["space-small"],
		padding: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
	},
}));
