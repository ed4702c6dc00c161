import { useMutation } from "@apollo/client/react";
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { useIsTextChatOpen } from "@/providers/BriskoAIView";
import { isAppAway, useAppState } from "@/utils/appState";
import { recordErrorLog } from "@/utils/logging";
import { READ_CONVERSATION_MUTATION } from "../documents/chat";

/** Whether the user sees this screen: it is focused, no chat covers it, and the app is in the foreground. */
function useIsInFront(): boolean {
	const isFocused = useIsFocused();
	const isCovered = useIsTextChatOpen();
	const [isAway, setIsAway] = useState(isAppAway);
	useAppState((state) => setIsAway(state !== "active"));
	return isFocused && !isCovered && !isAway;
}

/** The ids of the conversations that the user sees. For a moment there may be two screens with the same one. */
const seen: string[] = [];
export const isConversationInFront = (id: string): boolean => seen.includes(id);

/** Marks a conversation as read whenever the user sees new messages. */
export function useMarkAsRead(id: string, isLoading: boolean, messageCount: number): void {
	const isInFront = useIsInFront();
	useEffect(() => {
		if (!isInFront) return;
		seen.push(id);
		return () => void seen.splice(seen.indexOf(id), 1);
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
