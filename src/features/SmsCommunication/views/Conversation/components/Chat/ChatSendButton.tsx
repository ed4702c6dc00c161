import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Icon, keepFocusProps, PressableRow, tokens } from "@/tessaline";
import { messages } from "./messages";

interface ChatSendButtonProps {
	disabled: boolean;
	onPress: () => void;
}

/** Sends the message. The input field keeps the focus, so that the keyboard stays open. */
export function ChatSendButton({ disabled, onPress }: ChatSendButtonProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const label = disabled ? messages.sendMessageDisabled : messages.sendMessage;
	return (
		<View {...keepFocusProps}>
			<PressableRow
				testID="sendIcon"
				accessibilityLabel={formatMessage(label)}
				disabled={disabled}
				style={[styles.button, disabled && styles.disabledButton]}
				onPress={onPress}
			>
				{disabled ? (
					<Icon name="sendMessage" color="grey" />
				) : (
					<Icon name="sendMessage" customColor={tokens["color-base-white"]} />
				)}
			</PressableRow>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	button: {
		width: 48,
		height: 48,
		alignItems: "center",
		justifyContent: "center",
		borderRadius: tokens["radius-base"],
		backgroundColor: tokens["color-interactive"],
	},
	disabledButton: { backgroundColor: tokens["color-disabled--secondary"] },
}));
