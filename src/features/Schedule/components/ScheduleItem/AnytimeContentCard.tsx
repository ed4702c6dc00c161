import { View } from "react-native";
import { buildThemedStyles, Icon, Typography } from "@/tessaline";
import { ANYTIME_HEIGHT, COLLAPSED_ANYTIME_HEIGHT } from "../../utils/constants";

const LINE_HEIGHT_PX = 20;

interface Props {
	textContent: { title: string; secondary?: string };
	isComplete: boolean;
	isReverseTheme: boolean;
	/** Whether the list that holds the card is open. */
	expanded: boolean;
	hasCompletedCheckmark: boolean;
	compactLayout: boolean;
}

/** The text of an appointment without a time. */
export function AnytimeContentCard({
	textContent: { title, secondary },
	isComplete,
	isReverseTheme,
	expanded,
	hasCompletedCheckmark,
	compactLayout,
}: Props) {
	const styles = useStyles();
	const height = compactLayout && !expanded ? COLLAPSED_ANYTIME_HEIGHT : ANYTIME_HEIGHT;
	const textProps = {
		size: "small",
		lineHeight: "tight",
		reverseTheme: isReverseTheme,
		strikeThrough: isComplete,
		allowFontScaling: false,
		selectable: false,
	} as const;
	return (
		<View style={[styles.card, { height }]}>
			<View style={styles.text}>
				<Typography
					{...textProps}
					color="heading"
					fontWeight="bold"
					maxLines={height / LINE_HEIGHT_PX}
				>
					{title}
					{secondary && (expanded || !compactLayout) ? (
						<Typography {...textProps} color="text">{` • ${secondary}`}</Typography>
					) : null}
				</Typography>
			</View>
			{isComplete && hasCompletedCheckmark ? (
				<Icon name="checkmark" color="text" size="small" testID="completed-checkmark" />
			) : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	card: { flexDirection: "row", alignItems: "center", gap: tokens["space-smaller"] },
	text: { flex: 1 },
}));
