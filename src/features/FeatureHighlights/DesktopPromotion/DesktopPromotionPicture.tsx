import { View } from "react-native";
import { buildThemedStyles } from "@/tessaline";

/** Each day's visits as [top, height], in percent. */
const week = [
	[
		[8, 26],
		[44, 34],
	],
	[
		[20, 40],
		[68, 18],
	],
	[
		[8, 18],
		[34, 26],
		[68, 24],
	],
	[[14, 52]],
	[
		[26, 20],
		[54, 34],
	],
] as const;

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
				{week.map((day, index) => (
					<View key={index} style={[styles.day, index > 0 && styles.line]}>
						{day.map(([top, height], place) => (
							<View
								key={top}
								style={[
									styles.visit,
									(index + place) % 3 === 1 && styles.other,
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
	line: { borderLeftWidth: tokens["border-base"], borderColor: tokens["color-border"] },
	visit: {
		position: "absolute",
		left: 4,
		right: 4,
		borderRadius: tokens["radius-small"],
		backgroundColor: tokens["color-green--lighter"],
	},
	other: { backgroundColor: tokens["color-interactive"] },
	foot: {
		width: "100%",
		height: 10,
		borderBottomLeftRadius: tokens["radius-large"],
		borderBottomRightRadius: tokens["radius-large"],
		backgroundColor: tokens["color-border--section"],
	},
}));
