import { View } from "react-native";
import { buildThemedStyles, scaleLength } from "@/tessaline";
import { MoreTile } from "./MoreTile";
import { type MenuItem, placeholders } from "./types";

interface MoreTileGridProps {
	menuItems: MenuItem[];
	loading: boolean;
}

export function MoreTileGrid({ menuItems, loading }: MoreTileGridProps) {
	const styles = useStyles();
	const items = loading ? placeholders : menuItems;
	if (!items.length) return null;
	return (
		<View style={styles.grid}>
			{items.map((item, at) => (
				<View key={at} style={styles.place}>
					<MoreTile {...item} />
				</View>
			))}
			{/* A single last tile keeps half the width. */}
			{items.length > 1 && items.length % 2 ? <View style={[styles.place, styles.empty]} /> : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	grid: {
		flexDirection: "row",
		flexWrap: "wrap",
		gap: tokens["space-base"],
		marginTop: tokens["space-base"],
		marginBottom: tokens["space-small"],
	},
	// With large texts on a narrow phone, tiles stand one below the other.
	place: { flexGrow: 1, flexBasis: "40%", minWidth: scaleLength(128), minHeight: 105 },
	empty: { minHeight: 0 },
}));
