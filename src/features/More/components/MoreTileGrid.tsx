import { View } from "react-native";
import { buildThemedStyles } from "@/tessaline";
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
			{/* The last one keeps half the width. */}
			{items.length > 1 && items.length % 2 ? <View style={styles.place} /> : null}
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
	place: { flexGrow: 1, flexBasis: "40%", minHeight: 105 },
}));
