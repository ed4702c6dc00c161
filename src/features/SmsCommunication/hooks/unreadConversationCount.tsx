import {
	createContext,
	type PropsWithChildren,
	useContext,
	useEffect,
	useMemo,
	useState,
} from "react";
import { AfterFirstFrame } from "@/components/AfterFirstFrame";
import { useAuthorize } from "@/providers/Authorization";
import { useUnreadMessagesCount } from "./useUnreadMessagesCount";

interface UnreadConversationCount {
	/** Undefined until the service has answered, and for users who may not read texts. */
	unreadConversationCount?: number;
}

function FollowedCount({ onChange }: { onChange: (count: number | undefined) => void }) {
	const { can } = useAuthorize();
	const { unreadConversationCount } = useUnreadMessagesCount(can("viewMessageCenterMessages"));
	useEffect(() => onChange(unreadConversationCount), [unreadConversationCount, onChange]);
	return null;
}

export function createUnreadConversationCountContext() {
	const Context = createContext<UnreadConversationCount | undefined>(undefined);
	Context.displayName = "UnreadConversationCountContext";

	/** Counts the text conversations with unread messages. */
	function UnreadConversationCountProvider({ children }: PropsWithChildren) {
		const [unreadConversationCount, setCount] = useState<number>();
		const value = useMemo(() => ({ unreadConversationCount }), [unreadConversationCount]);
		return (
			<Context value={value}>
				{children}
				<AfterFirstFrame>{() => <FollowedCount onChange={setCount} />}</AfterFirstFrame>
			</Context>
		);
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
