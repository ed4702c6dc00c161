/*
 * Shows the number of unread conversations as a badge, or nothing while it is zero or unknown.
 */
import { useUnreadConversationCount } from "@/features/SmsCommunication/hooks/unreadConversationCount";
import { BottomTabBadge } from "./bar/BottomTabBadge";

export function UnreadTextsBadge() {
	const { unreadConversationCount: count } = useUnreadConversationCount();
	return count ? <BottomTabBadge count={count} /> : null;
}
