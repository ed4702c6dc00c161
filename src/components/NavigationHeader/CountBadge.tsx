import { Platform, View, type ViewStyle } from "react-native";
import { buildThemedStyles, Typography } from "@/tessaline";

interface Props {
	count: number;
	size: "smallest" | "smaller";
	accessibilityLabel: string;
	/** The position over the corner of another element. */
	position: Pick<ViewStyle, "top" | "right">;
}

/**
 * A red badge with a count. It ignores the phone's text size. Screen readers get the count from the element
 * below it.
 */
export function CountBadge({ count, size, accessibilityLabel, position }: Props) {
	const styles = useStyles();
	return (
		<View style={[styles.count, position]} accessibilityLabel={accessibilityLabel}>
			<Typography
				fontFamily="display"
				fontWeight="bold"
				size={size}
				align="center"
				color="white"
				allowFontScaling={false}
				selectable={false}
				UNSAFE_style={{ textStyle: { lineHeight: Platform.OS === "android" ? 17.5 : 18 } }}
			>
				{count}
			</Typography>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	count: {
		position: "absolute",
		zIndex: 1,
		minWidth: 18,
		height: 18,
		paddingHorizontal: tokens["space-smaller"],
		borderRadius: 9,
		backgroundColor: tokens["color-critical"],
	},
}));
