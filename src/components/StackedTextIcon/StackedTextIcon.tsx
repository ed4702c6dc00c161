import { View } from "react-native";
import { buildThemedStyles, Typography } from "@/tessaline";

const CIRCLE_WIDTH = 28;

interface Props {
	firstText: string;
	/** Of the circle that looks out from behind the first one. */
	secondText?: string;
	/** What screen readers say in place of the letters. */
	names?: string;
}

/** Who goes there: the initials of one person, and of the second one or how many more there are. */
export function StackedTextIcon({ firstText, secondText, names }: Props) {
	const styles = useStyles();
	if (!firstText) return null;
	const circle = (text: string) => (
		<View style={styles.circle}>
			<Typography
				size="smaller"
				fontWeight="bold"
				color="heading"
				allowFontScaling={false}
				hideFromScreenReader={Boolean(names)}
			>
				{text}
			</Typography>
		</View>
	);
	return (
		<View
			// Phones leave out a view that only groups others, and its name with it.
			collapsable={false}
			style={styles.row}
			accessibilityRole={names ? "image" : undefined}
			accessibilityLabel={names}
		>
			<View testID="first-icon" style={styles.first}>
				{circle(firstText)}
			</View>
			{secondText ? <View style={styles.second}>{circle(secondText)}</View> : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: { flexDirection: "row", alignItems: "center" },
	first: { zIndex: 1, borderRadius: CIRCLE_WIDTH, backgroundColor: tokens["color-surface"] },
	second: { marginLeft: -tokens["space-smallest"] },
	circle: {
		minWidth: CIRCLE_WIDTH,
		height: CIRCLE_WIDTH,
		alignItems: "center",
		justifyContent: "center",
		paddingHorizontal: tokens["space-smallest"],
		borderRadius: CIRCLE_WIDTH,
		backgroundColor: tokens["color-inactive--surface"],
	},
}));
