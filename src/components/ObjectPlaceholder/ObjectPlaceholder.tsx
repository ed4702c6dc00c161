import { type ComponentProps, useEffect, useState } from "react";
import { type DimensionValue, View } from "react-native";
import { WorkObjectViewHeader } from "@/components/WorkObjectViewHeader";
import { buildThemedStyles, Glimmer } from "@/tessaline";

/** If the data arrives sooner, no placeholder is needed. */
const PATIENCE = 100;

type Bar = readonly [width: DimensionValue, height: number];

interface ObjectPlaceholderProps {
	accessibilityLabel: string;
	/** The cached part of the record, shown at once in its final position. */
	known?: Pick<ComponentProps<typeof WorkObjectViewHeader>, "title" | "status" | "icon">;
	/** Shown instead, if nothing is cached. */
	titleBars: readonly Bar[];
	/** The texts and buttons between the title and the tabs, from top to bottom. */
	bars: readonly Bar[];
}

/** Grey bars where a client, an invoice or another record will appear. */
export function ObjectPlaceholder({
	accessibilityLabel,
	known,
	titleBars,
	bars,
}: ObjectPlaceholderProps) {
	const styles = useStyles();
	const [isShown, setIsShown] = useState(false);
	useEffect(() => {
		const timer = setTimeout(() => setIsShown(true), PATIENCE);
		return () => clearTimeout(timer);
	}, []);
	const draw = (all: readonly Bar[]) =>
		isShown
			? all.map(([width, height], row) => <Glimmer key={row} {...{ width, height }} />)
			: null;
	if (!isShown && !known) return null;
	return (
		<View
			accessible
			accessibilityLabel={known ? `${known.title}, ${accessibilityLabel}` : accessibilityLabel}
		>
			{known ? (
				<View style={[styles.end, styles.belowHeader]}>
					<WorkObjectViewHeader {...known}>
						<View style={styles.bars}>{draw(bars)}</View>
					</WorkObjectViewHeader>
				</View>
			) : (
				<View style={[styles.header, styles.bars, styles.end]}>
					{draw([...titleBars, ...bars])}
				</View>
			)}
			{isShown
				? [0, 1].map((band) => (
						<View key={band} style={styles.band}>
							<Glimmer width="45%" height={18} />
							<Glimmer width="25%" height={14} />
							<Glimmer width="60%" height={16} />
						</View>
					))
				: null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	header: { paddingTop: tokens["space-smaller"], paddingHorizontal: tokens["space-base"] },
	bars: { rowGap: tokens["space-slim"] },
	end: {
		// The space for the tabs.
		paddingBottom: tokens["space-extravagant"],
		backgroundColor: tokens["color-surface"],
		borderBottomWidth: tokens["border-base"],
		borderBottomColor: tokens["color-border"],
	},
	/** The header already includes some of that space. */
	belowHeader: { paddingBottom: tokens["space-extravagant"] - tokens["space-base"] },
	band: {
		padding: tokens["space-base"],
		rowGap: tokens["space-slim"],
		backgroundColor: tokens["color-surface"],
		borderBottomWidth: tokens["space-small"],
		borderBottomColor: tokens["color-surface--background"],
	},
}));
