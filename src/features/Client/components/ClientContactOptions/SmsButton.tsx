import { useIntl } from "react-intl";
import { View } from "react-native";
import { commonMessages } from "@/intl";
import { open, SMS_CONVERSATION_ROUTE } from "@/navigation/routes";
import { alerts } from "@/platform/alerts";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { buildThemedStyles, IconButton, usePreventTapWhenOffline } from "@/tessaline";
import { useClientViewPermissions } from "../../hooks";
import type { ClientPhoneSelection } from "./getClientPhones";
import { messages } from "./messages";
import { useLookupConversationId } from "./useLookupConversationId";

/** Opens the text conversation with the client, once it is known. */
export function SmsButton({ clientNumbers }: { clientNumbers: ClientPhoneSelection }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { canSendTexts } = useClientViewPermissions();
	const isOnline = useIsDeviceOnline();
	const { handlePress } = usePreventTapWhenOffline();
	const { clientSmsNumber } = clientNumbers;
	const { conversationId, loading, error } = useLookupConversationId(clientSmsNumber);
	if (!canSendTexts || !clientSmsNumber) return null;
	// Offline or while the service fails, the button shows too, and a press says why it doesn't work.
	const isLookupFailing = loading && (Boolean(error) || !isOnline);
	if (!conversationId && !isLookupFailing) {
		// Keeps its space while loading, so that the phone button beside it doesn't move under the finger.
		return loading ? <View style={styles.buttonSpace} /> : null;
	}
	const openConversation = () => {
		if (conversationId) open(SMS_CONVERSATION_ROUTE, { id: conversationId });
		else alerts.alert(formatMessage(commonMessages.defaultError));
	};
	return (
		<IconButton
			name="sms2"
			color="heading"
			accessibilityLabel={formatMessage(messages.smsContactA11YLabel)}
			onPress={handlePress(openConversation)}
		/>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	buttonSpace: { width: tokens["space-largest"] },
}));
