import { View } from "react-native";
import { buildThemedStyles, Icon } from "@/tessaline";

const marks = {
	success: { name: "checkmark", color: "success" },
	failure: { name: "cross", color: "critical" },
	unclear: { name: "help", color: "informative" },
} as const;

interface Props {
	isSuccess: boolean;
	/** The outcome isn't known yet. */
	isUnclear?: boolean;
}

export function PaymentStatusIcon({ isSuccess, isUnclear = false }: Props) {
	const styles = useStyles();
	const kind = isUnclear ? "unclear" : isSuccess ? "success" : "failure";
	return (
		<View testID="statusIcon" style={[styles.circle, styles[kind]]}>
			<Icon {...marks[kind]} />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	circle: {
		alignSelf: "center",
		alignItems: "center",
		justifyContent: "center",
		width: 56,
		height: 56,
		borderRadius: 28,
	},
	success: { backgroundColor: tokens["color-success--surface"] },
	failure: { backgroundColor: tokens["color-critical--surface"] },
	unclear: { backgroundColor: tokens["color-informative--surface"] },
}));
