/*
 * Puts its children in a bordered row and adds a shadow after them; the row's zIndex draws it over
 * the siblings that scroll beneath it, which would otherwise cover the shadow.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { ScheduleShadow } from "@/components/ScheduleShadow";
import { buildThemedStyles } from "@/tessaline";

/** Stays above the hours while they scroll. */
export function DayViewHeaderBar({ children }: { children: ReactNode }) {
	const styles = useStyles();
	return (
		<View style={styles.bar}>
			{children}
			<ScheduleShadow />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	bar: {
		flexDirection: "row",
		backgroundColor: tokens["color-white"],
		borderTopWidth: tokens["border-base"],
		borderBottomWidth: tokens["border-base"],
		borderColor: tokens["color-border"],
		zIndex: tokens["elevation-base"],
	},
}));
