import { useMutation } from "@apollo/client/react";
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { useIsTextChatOpen } from "@/providers/BriskoAIView";
import { isAppInBackground, useAppState } from "@/utils/appState";
import { recordErrorLog } from "@/utils/logging";
import { visibleConversationIds } from "@/utils/notifications";
import { READ_CONVERSATION_MUTATION } from "../documents/chat";

/** Whether the user sees this screen: it is focused, no chat covers it, and the app is in the foreground. */
function useIsInFront(): boolean {
	const isFocused = useIsFocused();
	const isCovered = useIsTextChatOpen();
	const [isAway, setIsAway] = useState(isAppInBackground);
	useAppState((state) => setIsAway(state !== "active"));
	return isFocused && !isCovered && !isAway;
}

/** Marks a conversation as read whenever the user sees new messages. */
export function useMarkAsRead(id: string, isLoading: boolean, messageCount: number): void {
	const isInFront = useIsInFront();
	useEffect(() => {
		if (!isInFront) return;
		visibleConversationIds.push(id);
		return () => void visibleConversationIds.splice(visibleConversationIds.indexOf(id), 1);
	}, [id, isInFront]);
	const [markRead] = useMutation(READ_CONVERSATION_MUTATION, {
		refetchQueries: ["UnreadConversationsQuery"],
	});
	useEffect(() => {
		if (!isInFront || isLoading || !messageCount) return;
		markRead({ variables: { id } }).catch((error) =>
			recordErrorLog(`Error Marking Conversation as Read: ${error}`),
		);
	}, [id, isInFront, isLoading, messageCount, markRead]);
}
