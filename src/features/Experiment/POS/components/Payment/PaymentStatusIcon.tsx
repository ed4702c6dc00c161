import { View } from "react-native";
import { buildThemedStyles, Icon } from "@/tessaline";

export function PaymentStatusIcon({ isSuccess }: { isSuccess: boolean }) {
	const styles = useStyles();
	return (
		<View testID="statusIcon" style={[styles.circle, isSuccess ? styles.success : styles.failure]}>
			<Icon name={isSuccess ? "checkmark" : "cross"} color={isSuccess ? "success" : "critical"} />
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
}));
