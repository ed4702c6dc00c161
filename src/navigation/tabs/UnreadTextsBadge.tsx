import { useUnreadConversationCount } from "@/features/SmsCommunication";
import { BottomTabBadge } from "./bar/BottomTabBadge";

export function UnreadTextsBadge() {
	const { unreadConversationCount: count } = useUnreadConversationCount();
	return count ? <BottomTabBadge count={count} /> : null;
}
