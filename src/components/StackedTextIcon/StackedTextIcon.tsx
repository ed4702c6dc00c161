import { View } from "react-native";
import { buildThemedStyles, Typography } from "@/tessaline";

const CIRCLE_WIDTH = 28;

interface Props {
	firstText: string;
	/** The text of the second circle, partly hidden by the first. */
	secondText?: string;
	/** What screen readers say instead of the initials. */
	names?: string;
}

/** The assigned team: the initials of one person, and those of a second one or the number of others. */
export function StackedTextIcon({ firstText, secondText, names }: Props) {
	const styles = useStyles();
	if (!firstText) return null;
	const renderCircle = (text: string) => (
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
			// Otherwise phones remove this view, and its label with it.
			collapsable={false}
			style={styles.row}
			accessibilityRole={names ? "image" : undefined}
			accessibilityLabel={names}
		>
			<View testID="first-icon" style={styles.first}>
				{renderCircle(firstText)}
			</View>
			{secondText ? <View style={styles.second}>{renderCircle(secondText)}</View> : null}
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
