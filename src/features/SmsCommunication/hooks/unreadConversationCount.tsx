import { createContext, type PropsWithChildren, useContext, useMemo } from "react";
import { useAuthorize } from "@/providers/Authorization";
import { useUnreadMessagesCount } from "./useUnreadMessagesCount";

interface UnreadConversationCount {
	/** Absent until the service has answered, and for those who may not read texts. */
	unreadConversationCount?: number;
}

export function createUnreadConversationCountContext() {
	const Context = createContext<UnreadConversationCount | undefined>(undefined);
	Context.displayName = "UnreadConversationCountContext";

	/** Counts the text conversations with unread messages. */
	function UnreadConversationCountProvider({ children }: PropsWithChildren) {
		const { can } = useAuthorize();
		const { unreadConversationCount } = useUnreadMessagesCount(can("viewMessageCenterMessages"));
		const value = useMemo(() => ({ unreadConversationCount }), [unreadConversationCount]);
		return <Context value={value}>{children}</Context>;
	}

	function useUnreadConversationCount(): UnreadConversationCount {
		const count = useContext(Context);
		if (!count) {
			throw new Error(
				"useUnreadConversationCount must be used within a UnreadConversationCountProvider",
			);
		}
		return count;
	}
	return { UnreadConversationCountProvider, useUnreadConversationCount };
}

export const { UnreadConversationCountProvider, useUnreadConversationCount } =
	createUnreadConversationCountContext();
