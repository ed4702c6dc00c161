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
	const isLookupStuck = loading && (!isOnline || Boolean(error));
	const hasFoundNothing = !loading && !conversationId;
	const hasFailed = isLookupStuck || hasFoundNothing;
	const latestCallbacksRef = useLatest({ onError, onConversation });
	useEffect(() => latestCallbacksRef.current.onError(hasFailed), [hasFailed]);

	// The conversation reads its unsent text only when it opens, and `onConversation` may change that text.
	const [isReadyToOpen, setIsReadyToOpen] = useState(false);
	useLayoutEffect(() => {
		if (!conversationId) return;
		latestCallbacksRef.current.onConversation(conversationId);
		setIsReadyToOpen(true);
	}, [conversationId]);

	if (hasFailed) return null;
	if (!conversationId || !isReadyToOpen)
		return (
			<View>
				<Loading />
			</View>
		);
	return (
		<ConversationFetcher
			conversationId={conversationId}
			onError={(conversationError) => onError(Boolean(conversationError))}
			afterSend={() => open(SMS_CONVERSATION_ROUTE, { id: conversationId })}
		/>
	);
}
