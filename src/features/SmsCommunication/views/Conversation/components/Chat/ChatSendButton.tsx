import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Icon, keepFocusProps, PressableRow, tokens } from "@/tessaline";
import { messages } from "./messages";

export function ChatSendButton({ disabled, onPress }: { disabled: boolean; onPress: () => void }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const label = disabled ? messages.sendMessageDisabled : messages.sendMessage;
	return (
		<View {...keepFocusProps}>
			<PressableRow
				testID="sendIcon"
				accessibilityLabel={formatMessage(label)}
				disabled={disabled}
				style={[styles.box, disabled && styles.disabled]}
				onPress={onPress}
			>
				<Icon
					name="sendMessage"
					{...(disabled ? { color: "grey" } : { customColor: tokens["color-base-white"] })}
				/>
			</PressableRow>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	box: {
		width: 48,
		height: 48,
		alignItems: "center",
		justifyContent: "center",
		borderRadius: tokens["radius-base"],
		backgroundColor: tokens["color-interactive"],
	},
	disabled: { backgroundColor: tokens["color-disabled--secondary"] },
}));
