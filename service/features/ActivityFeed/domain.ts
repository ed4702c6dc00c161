import { decodeId } from "../../core/records";
import type { Context, Domain } from "../../core/types";

const feedOf = ({ db }: Context) =>
	[...db.all("ActivityFeedNotification")].sort((a, b) =>
		b.performedAt.localeCompare(a.performedAt),
	);

export const query: Domain["query"] = {
	activityFeedData: (_, context) => {
		const { me } = context;
		const notifications = feedOf(context);
		const seen = me.feedSeenAt ?? "";
		const isNew = (one: (typeof notifications)[number]) =>
			one.performedAt > seen && one.performedById !== decodeId(me.id);
		return {
			unreadCount: notifications.filter(isNew).length,
			lastClicked: seen ? Date.parse(seen) : null,
			activityFeedNotifications: notifications.map((one) => ({
				...one,
				isAlreadyRead: !isNew(one),
			})),
		};
	},
};

export const mutation: Domain["mutation"] = {
	updateUserNotificationTimestamp: (_, { db, me, now }) => {
		db.update(me, { feedSeenAt: now.toISOString() });
		return { errors: [] };
	},
};
