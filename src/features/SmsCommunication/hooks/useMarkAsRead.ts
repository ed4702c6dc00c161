import { useMutation } from "@apollo/client/react";
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { useIsTextChatOpen } from "@/providers/BriskoAIView";
import { isAppInBackground, useAppState } from "@/utils/appState";
import { recordErrorLog } from "@/utils/logging";
import { visibleConversationIds } from "@/utils/notifications";
import { READ_CONVERSATION_MUTATION } from "../documents/chat";

/** Whether the user sees this screen: it is focused, no chat covers it, and the app is in the foreground. */
function useIsScreenVisible(): boolean {
	const isFocused = useIsFocused();
	const isCoveredByChat = useIsTextChatOpen();
	const [isInBackground, setIsInBackground] = useState(isAppInBackground);
	useAppState((state) => setIsInBackground(state !== "active"));
	return isFocused && !isCoveredByChat && !isInBackground;
}

/** Lists the conversation as visible, so that its new messages cause no notifications. */
function useListAsVisible(conversationId: string, isVisible: boolean): void {
	useEffect(() => {
		if (!isVisible) return;
		visibleConversationIds.push(conversationId);
		return () => {
			// Removes only one entry, since another screen may show the same conversation.
			visibleConversationIds.splice(visibleConversationIds.indexOf(conversationId), 1);
		};
	}, [conversationId, isVisible]);
}

/** Marks a conversation as read whenever the user sees new messages. */
export function useMarkAsRead(
	conversationId: string,
	isLoading: boolean,
	messageCount: number,
): void {
	const isVisible = useIsScreenVisible();
	useListAsVisible(conversationId, isVisible);
	const [markAsRead] = useMutation(READ_CONVERSATION_MUTATION, {
		refetchQueries: ["UnreadConversationsQuery"],
	});
	useEffect(() => {
		if (!isVisible || isLoading || messageCount === 0) return;
		markAsRead({ variables: { id: conversationId } }).catch((error) =>
			recordErrorLog(`Error Marking Conversation as Read: ${error}`),
		);
	}, [conversationId, isVisible, isLoading, messageCount, markAsRead]);
}
