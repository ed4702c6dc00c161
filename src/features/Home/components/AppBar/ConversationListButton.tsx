import { useIntl } from "react-intl";
import { NavigationHeaderBadge } from "@/components/NavigationHeader";
import { useUnreadConversationCount } from "@/features/SmsCommunication";
import { open, SMS_CONVERSATION_LIST_ROUTE } from "@/navigation/routes";
import { IconButton } from "@/tessaline";
import { messages } from "./messages";

export function ConversationListButton() {
	const { formatMessage } = useIntl();
	const { unreadConversationCount: count } = useUnreadConversationCount();
	return (
		<IconButton
			name="sms2"
			color="heading"
			badge={count ? <NavigationHeaderBadge count={count} /> : null}
			accessibilityLabel={formatMessage(messages.conversationListA11YLabel)}
			onPress={() => open(SMS_CONVERSATION_LIST_ROUTE)}
		/>
	);
}
