/** News in the activity feed that nobody has seen, up to 99; so far it counts none. */
export const useActivityFeedUnreadCount = (): { unreadCount: number } => ({ unreadCount: 0 });
