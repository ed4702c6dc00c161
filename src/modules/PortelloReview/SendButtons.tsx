import { useIntl } from "react-intl";
import { View } from "react-native";
import { Button, buildThemedStyles, scaleLength } from "@/tessaline";
import { messages } from "./messages";

interface SendButtonsProps {
	/** Left out for whoever may not send texts. */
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
	// Without room for both labels, one button stands below the other.
	half: { flexGrow: 1, flexShrink: 1, flexBasis: scaleLength(150) },
}));
