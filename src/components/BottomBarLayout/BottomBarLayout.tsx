import type { PropsWithChildren, ReactElement } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { buildThemedStyles, tokens } from "@/tessaline";

/** A full screen with a bar for buttons at the bottom. */
export function BottomBarLayout({
	children,
	barElement,
}: PropsWithChildren<{ barElement: ReactElement }>) {
	const { bottom } = useSafeAreaInsets();
	const styles = useStyles();
	return (
		<View style={styles.screen}>
			<View style={styles.content}>{children}</View>
			<View style={[styles.bar, { paddingBottom: bottom + tokens["space-base"] }]}>
				{barElement}
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, backgroundColor: tokens["color-surface"] },
	content: { flex: 1, minHeight: 0 },
	bar: {
		flexShrink: 0,
		padding: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
		...tokens["shadow-high"],
	},
}));
