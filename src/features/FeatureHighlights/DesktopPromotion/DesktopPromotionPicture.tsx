import { View } from "react-native";
import { buildThemedStyles } from "@/tessaline";

interface DrawnVisit {
	/** In percent of the day's height. */
	top: number;
	height: number;
	isHighlighted?: boolean;
}

const daysOfWeek: DrawnVisit[][] = [
	[
		{ top: 8, height: 26 },
		{ top: 44, height: 34, isHighlighted: true },
	],
	[
		{ top: 20, height: 40, isHighlighted: true },
		{ top: 68, height: 18 },
	],
	[
		{ top: 8, height: 18 },
		{ top: 34, height: 26 },
		{ top: 68, height: 24, isHighlighted: true },
	],
	[{ top: 14, height: 52 }],
	[
		{ top: 26, height: 20, isHighlighted: true },
		{ top: 54, height: 34 },
	],
];

/** A week's schedule on a computer's screen. */
export function DesktopPromotionPicture() {
	const styles = useStyles();
	return (
		<View
			style={styles.computer}
			accessibilityElementsHidden
			importantForAccessibility="no-hide-descendants"
			aria-hidden
		>
			<View style={styles.screen}>
				{daysOfWeek.map((visits, dayIndex) => (
					<View key={dayIndex} style={[styles.day, dayIndex > 0 && styles.lineBeforeDay]}>
						{visits.map(({ top, height, isHighlighted }) => (
							<View
								key={top}
								style={[
									styles.visit,
									isHighlighted && styles.highlightedVisit,
									{ top: `${top}%`, height: `${height}%` },
								]}
							/>
						))}
					</View>
				))}
			</View>
			<View style={styles.foot} />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	computer: { width: 260, maxWidth: "100%", alignSelf: "center", alignItems: "center" },
	screen: {
		width: "88%",
		height: 136,
		flexDirection: "row",
		overflow: "hidden",
		borderWidth: 6,
		borderBottomWidth: 10,
		borderColor: tokens["color-heading"],
		borderTopLeftRadius: tokens["radius-large"],
		borderTopRightRadius: tokens["radius-large"],
		backgroundColor: tokens["color-surface"],
	},
	day: { flex: 1 },
	lineBeforeDay: { borderLeftWidth: tokens["border-base"], borderColor: tokens["color-border"] },
	visit: {
		position: "absolute",
		left: 4,
		right: 4,
		borderRadius: tokens["radius-small"],
		backgroundColor: tokens["color-green--lighter"],
	},
	highlightedVisit: { backgroundColor: tokens["color-interactive"] },
	foot: {
		width: "100%",
		height: 10,
		borderBottomLeftRadius: tokens["radius-large"],
		borderBottomRightRadius: tokens["radius-large"],
		backgroundColor: tokens["color-border--section"],
	},
}));
