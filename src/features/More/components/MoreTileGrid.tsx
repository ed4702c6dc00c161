import { View } from "react-native";
import { buildThemedStyles, scaleLength } from "@/tessaline";
import { MoreTile } from "./MoreTile";
import { type MenuItem, placeholderItems } from "./types";

interface MoreTileGridProps {
	menuItems: MenuItem[];
	loading: boolean;
}

export function MoreTileGrid({ menuItems, loading }: MoreTileGridProps) {
	const styles = useStyles();
	const items = loading ? placeholderItems : menuItems;
	if (!items.length) return null;
	// The last tile of an odd number would otherwise take the whole width. A single tile may.
	const needsEmptyCell = items.length > 1 && items.length % 2 === 1;
	return (
		<View style={styles.grid}>
			{items.map((item, index) => (
				<View key={index} style={styles.cell}>
					<MoreTile {...item} />
				</View>
			))}
			{needsEmptyCell ? <View style={[styles.cell, styles.emptyCell]} /> : null}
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
	cell: { flexGrow: 1, flexBasis: "40%", minWidth: scaleLength(128), minHeight: 105 },
	emptyCell: { minHeight: 0 },
}));
