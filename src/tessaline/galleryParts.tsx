import type { PropsWithChildren, ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { Text } from "./Text";
import { buildThemedStyles } from "./theme";

const useStyles = buildThemedStyles((tokens) => ({
	page: { flex: 1 },
	list: { paddingBottom: tokens["space-extravagant"] },
	title: {
		paddingHorizontal: tokens["space-base"],
		paddingTop: tokens["space-large"],
		paddingBottom: tokens["space-smaller"],
	},
	band: { backgroundColor: tokens["color-surface"] },
	padded: { padding: tokens["space-base"], gap: tokens["space-small"] },
	row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center" },
}));

/** A page of the gallery with a list of samples. */
export function GalleryPage({ children }: PropsWithChildren) {
	const styles = useStyles();
	return (
		<ScrollView style={styles.page} contentContainerStyle={styles.list}>
			{children}
		</ScrollView>
	);
}

interface SampleProps {
	title: string;
	children?: ReactNode;
	/** The component has its own margins. */
	flush?: boolean;
	row?: boolean;
}

/** One state of a component on a white background, below its name. */
export function Sample({ title, children, flush, row }: SampleProps) {
	const styles = useStyles();
	return (
		<>
			<View style={styles.title}>
				<Text level="textSupporting" variation="subdued">
					{title}
				</Text>
			</View>
			<View style={[styles.band, !flush && styles.padded, row && styles.row]}>{children}</View>
		</>
	);
}
