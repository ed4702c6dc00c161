import { View } from "react-native";
import { buildThemedStyles, Icon } from "@/tessaline";

const icons = {
	success: { name: "checkmark", color: "success" },
	failure: { name: "cross", color: "critical" },
	unclear: { name: "help", color: "informative" },
} as const;

function getStatus(isSuccess: boolean, isUnclear: boolean): keyof typeof icons {
	if (isUnclear) return "unclear";
	return isSuccess ? "success" : "failure";
}

interface Props {
	isSuccess: boolean;
	/** The outcome isn't known yet. */
	isUnclear?: boolean;
}

export function PaymentStatusIcon({ isSuccess, isUnclear = false }: Props) {
	const styles = useStyles();
	const status = getStatus(isSuccess, isUnclear);
	return (
		<View testID="statusIcon" style={[styles.circle, styles[status]]}>
			<Icon {...icons[status]} />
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
