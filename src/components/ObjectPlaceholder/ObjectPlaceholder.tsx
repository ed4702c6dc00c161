import { type ComponentProps, useEffect, useState } from "react";
import { type DimensionValue, View } from "react-native";
import { WorkObjectViewHeader } from "@/components/WorkObjectViewHeader";
import { buildThemedStyles, Glimmer } from "@/tessaline";

/** If the data arrives sooner, no placeholder is needed. */
const PLACEHOLDER_DELAY_MS = 100;

type Bar = readonly [width: DimensionValue, height: number];

interface ObjectPlaceholderProps {
	accessibilityLabel: string;
	/** The cached part of the record, shown at once in its final position. */
	cachedHeader?: Pick<ComponentProps<typeof WorkObjectViewHeader>, "title" | "status" | "icon">;
	/** Shown instead, if nothing is cached. */
	titleBars: readonly Bar[];
	/** The texts and buttons between the title and the tabs, from top to bottom. */
	bars: readonly Bar[];
}

/** Grey bars where a client, an invoice or another record will appear. */
export function ObjectPlaceholder({
	accessibilityLabel,
	cachedHeader,
	titleBars,
	bars,
}: ObjectPlaceholderProps) {
	const styles = useStyles();
	const [areBarsVisible, setAreBarsVisible] = useState(false);
	useEffect(() => {
		const timer = setTimeout(() => setAreBarsVisible(true), PLACEHOLDER_DELAY_MS);
		return () => clearTimeout(timer);
	}, []);
	const renderBars = (barSizes: readonly Bar[]) => {
		if (!areBarsVisible) return null;
		return barSizes.map(([width, height], index) => (
			<Glimmer key={index} width={width} height={height} />
		));
	};
	if (!areBarsVisible && !cachedHeader) return null;
	return (
		<View
			accessible
			accessibilityLabel={
				cachedHeader ? `${cachedHeader.title}, ${accessibilityLabel}` : accessibilityLabel
			}
		>
			{cachedHeader ? (
				<View style={[styles.aboveTabs, styles.belowHeader]}>
					<WorkObjectViewHeader {...cachedHeader}>
						<View style={styles.bars}>{renderBars(bars)}</View>
					</WorkObjectViewHeader>
				</View>
			) : (
				<View style={[styles.header, styles.bars, styles.aboveTabs]}>
					{renderBars([...titleBars, ...bars])}
				</View>
			)}
			{areBarsVisible
				? [0, 1].map((section) => (
						<View key={section} style={styles.band}>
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
	aboveTabs: {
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
