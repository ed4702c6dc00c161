import { useEffect, useLayoutEffect, useState } from "react";
import { View } from "react-native";
import { Loading } from "@/components/LoadAndError";
import { useLookupConversationId } from "@/features/Client";
import { open, SMS_CONVERSATION_ROUTE } from "@/navigation/routes";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { useLatest } from "@/utils/useLatest";
import { ConversationFetcher } from "../Conversation/ConversationFetcher";

interface SMSComposeMessageRendererProps {
	phoneNumber: string;
	/** Called before the conversation is shown. */
	onConversation: (conversationId: string) => void;
	/** Called with whether the conversation couldn't be loaded. */
	onError: (hasFailed: boolean) => void;
}

/** The conversation with a number. When a text is sent, the conversation's own screen opens. */
export function SMSComposeMessageRenderer({
	phoneNumber,
	onConversation,
	onError,
}: SMSComposeMessageRendererProps) {
	const { conversationId, loading, error } = useLookupConversationId(phoneNumber);
	const isOnline = useIsDeviceOnline();
	// Offline, the lookup waits and continues by itself.
	const hasFailed = loading ? !isOnline || Boolean(error) : !conversationId;
	const latest = useLatest({ onError, onConversation });
	useEffect(() => latest.current.onError(hasFailed), [hasFailed]);
	const [isReady, setIsReady] = useState(false);
	useLayoutEffect(() => {
		if (!conversationId) return;
		latest.current.onConversation(conversationId);
		setIsReady(true);
	}, [conversationId]);

	if (hasFailed) return null;
	if (!conversationId || !isReady)
		return (
			<View>
				<Loading />
			</View>
		);
	return (
		<ConversationFetcher
			conversationId={conversationId}
			onError={(failure) => onError(Boolean(failure))}
			afterSend={() => open(SMS_CONVERSATION_ROUTE, { id: conversationId })}
		/>
	);
}
