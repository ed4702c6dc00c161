import { useEffect, useState } from "react";
import { type DimensionValue, View } from "react-native";
import { buildThemedStyles, Glimmer } from "@/tessaline";

/** An answer that comes sooner needs no placeholder. */
const PATIENCE = 100;

type Bar = readonly [width: DimensionValue, height: number];

interface ObjectPlaceholderProps {
	accessibilityLabel: string;
	/** For the texts and buttons of the header block, from top to bottom. */
	header: readonly Bar[];
}

/** Grey bars where a client, an invoice or other work is about to stand. */
export function ObjectPlaceholder({ accessibilityLabel, header }: ObjectPlaceholderProps) {
	const styles = useStyles();
	const [isShown, setIsShown] = useState(false);
	useEffect(() => {
		const timer = setTimeout(() => setIsShown(true), PATIENCE);
		return () => clearTimeout(timer);
	}, []);
	if (!isShown) return null;
	return (
		<View accessible accessibilityLabel={accessibilityLabel}>
			<View style={styles.header}>
				{header.map(([width, height], row) => (
					<Glimmer key={row} width={width} height={height} />
				))}
			</View>
			{[0, 1].map((band) => (
				<View key={band} style={styles.band}>
					<Glimmer width="45%" height={18} />
					<Glimmer width="25%" height={14} />
					<Glimmer width="60%" height={16} />
				</View>
			))}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	header: {
		paddingTop: tokens["space-smaller"],
		// The tabs will stand here.
		paddingBottom: tokens["space-extravagant"],
		paddingHorizontal: tokens["space-base"],
		rowGap: tokens["space-slim"],
		backgroundColor: tokens["color-surface"],
		borderBottomWidth: tokens["border-base"],
		borderBottomColor: tokens["color-border"],
	},
	band: {
		padding: tokens["space-base"],
		rowGap: tokens["space-slim"],
		backgroundColor: tokens["color-surface"],
		borderBottomWidth: tokens["space-small"],
		borderBottomColor: tokens["color-surface--background"],
	},
}));
