import { createContext, type PropsWithChildren, useContext } from "react";

interface UnreadConversationCount {
	/** Absent until the service has answered. */
	unreadConversationCount?: number;
}

const nothingYet: UnreadConversationCount = {};

export function createUnreadConversationCountContext() {
	const Context = createContext<UnreadConversationCount | undefined>(undefined);
	Context.displayName = "UnreadConversationCountContext";

	/** Text conversations with unread messages; so far it counts none. */
	function UnreadConversationCountProvider({ children }: PropsWithChildren) {
		return <Context value={nothingYet}>{children}</Context>;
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
