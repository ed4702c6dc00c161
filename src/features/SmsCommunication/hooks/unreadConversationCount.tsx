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

interface CountQueryProps {
	onChange: (count: number | undefined) => void;
}

/** Shows nothing. A component of its own, so that the query can start after the first frame. */
function CountQuery({ onChange }: CountQueryProps) {
	const { can } = useAuthorize();
	const isPermitted = can("viewMessageCenterMessages");
	const { unreadConversationCount } = useUnreadMessagesCount(isPermitted);
	useEffect(() => onChange(unreadConversationCount), [unreadConversationCount, onChange]);
	return null;
}

export function createUnreadConversationCountContext() {
	const Context = createContext<UnreadConversationCount | undefined>(undefined);
	Context.displayName = "UnreadConversationCountContext";

	/** Counts the text conversations with unread messages. */
	function UnreadConversationCountProvider({ children }: PropsWithChildren) {
		const [unreadConversationCount, setUnreadConversationCount] = useState<number>();
		const value = useMemo(() => ({ unreadConversationCount }), [unreadConversationCount]);
		return (
			<Context value={value}>
				{children}
				<AfterFirstFrame>
					{() => <CountQuery onChange={setUnreadConversationCount} />}
				</AfterFirstFrame>
			</Context>
		);
	}

	function useUnreadConversationCount(): UnreadConversationCount {
		const value = useContext(Context);
		if (!value) {
			throw new Error(
				"useUnreadConversationCount must be used within a UnreadConversationCountProvider",
			);
		}
		return value;
	}

	return { UnreadConversationCountProvider, useUnreadConversationCount };
}

export const { UnreadConversationCountProvider, useUnreadConversationCount } =
	createUnreadConversationCountContext();
