import type { PropsWithChildren } from "react";
import { ScrollView, View } from "react-native";
import { buildThemedStyles } from "@/tessaline";

/** One message in the middle of the screen; with large text it scrolls. */
export function CentredPage({ children }: PropsWithChildren) {
	const styles = useStyles();
	return (
		<ScrollView style={styles.background} contentContainerStyle={styles.page}>
			<View style={styles.content}>{children}</View>
		</ScrollView>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	background: { backgroundColor: tokens["color-surface"] },
	page: { flexGrow: 1, justifyContent: "center" },
	content: { alignItems: "center", gap: tokens["space-base"], padding: tokens["space-base"] },
}));
