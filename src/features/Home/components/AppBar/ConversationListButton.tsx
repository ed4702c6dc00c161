import { useEffect } from "react";
import { useIntl } from "react-intl";
import { Platform } from "react-native";
import { NavigationHeaderBadge } from "@/components/NavigationHeader";
import { useUnreadConversationCount } from "@/features/SmsCommunication";
import { open, SMS_CONVERSATION_LIST_ROUTE } from "@/navigation/routes";
import { notices } from "@/platform/notices";
import { IconButton } from "@/tessaline";
import { messages } from "./messages";

export function ConversationListButton() {
	const { formatMessage } = useIntl();
	const { unreadConversationCount: count } = useUnreadConversationCount();
	useEffect(() => {
		// Other phones count unread notifications themselves.
		if (Platform.OS === "ios") notices.setBadge(count ?? 0).catch(() => undefined);
	}, [count]);
	return (
		<IconButton
			name="sms2"
			color="heading"
			badge={count ? <NavigationHeaderBadge count={count} /> : null}
			accessibilityLabel={formatMessage(messages.conversationListA11YLabel)}
			accessibilityValue={count ? { text: String(count) } : undefined}
			onPress={() => open(SMS_CONVERSATION_LIST_ROUTE)}
		/>
	);
}
