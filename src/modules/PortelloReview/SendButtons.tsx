import { useIntl } from "react-intl";
import { View } from "react-native";
import { Button, buildThemedStyles, scaleLength } from "@/tessaline";
import { messages } from "./messages";

interface SendButtonsProps {
	/** Omitted for users who may not send text messages. */
	onPressSms?: () => void;
	onPressEmail: () => void;
}

export function SendButtons({ onPressSms, onPressEmail }: SendButtonsProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const email = formatMessage(messages.sendEmail);
	if (!onPressSms) return <Button label={email} icon="email" onPress={onPressEmail} />;
	return (
		<View style={styles.row}>
			<View style={styles.half}>
				<Button label={formatMessage(messages.sendSMS)} icon="sms2" onPress={onPressSms} />
			</View>
			<View style={styles.half}>
				<Button label={email} icon="email" type="tertiary" onPress={onPressEmail} />
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: { flexDirection: "row", flexWrap: "wrap", gap: tokens["space-small"] },
	// If the labels don't fit side by side, the buttons are stacked.
	half: { flexGrow: 1, flexShrink: 1, flexBasis: scaleLength(150) },
}));
