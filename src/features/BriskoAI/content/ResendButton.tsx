import { useIntl } from "react-intl";
import { ActivityIndicator, buildThemedStyles, Icon, PressableRow, Text } from "@/tessaline";
import { messages } from "../messages";

export type ResendStatus = "CAN_BE_RESENT" | "IS_RESENDING" | "CANNOT_BE_RESENT";

interface ResendButtonProps {
	retrySend: () => void;
	resendStatus: ResendStatus;
}

/** Resends a question; shown below its error. */
export function ResendButton({ retrySend, resendStatus }: ResendButtonProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	if (resendStatus === "CANNOT_BE_RESENT") return null;
	const isResending = resendStatus === "IS_RESENDING";
	return (
		<PressableRow style={styles.button} disabled={isResending} onPress={retrySend}>
			{isResending ? (
				<ActivityIndicator size="small" />
			) : (
				<Icon name="redo" size="small" color="text" />
			)}
			<Text emphasis="strong" selectable={false}>
				{formatMessage(isResending ? messages.resending : messages.retry)}
			</Text>
		</PressableRow>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	button: {
		flexDirection: "row",
		alignItems: "center",
		gap: tokens["space-small"],
		minHeight: 44,
		paddingHorizontal: tokens["space-slim"],
		borderWidth: tokens["border-base"],
		borderColor: tokens["color-border"],
		borderRadius: tokens["radius-base"],
		backgroundColor: tokens["color-surface"],
	},
}));
