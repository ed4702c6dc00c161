import { type Change, decodeId } from "../../core/records";
import type { Context, Domain, Row } from "../../core/types";
import { feedEntryFor } from "./feedEntry";

/** The newest first, also of those from the same moment. */
const newestNotifications = ({ db }: Context): Row[] =>
	[...db.all("ActivityFeedNotification")]
		.reverse()
		.sort((one, other) => other.performedAt.localeCompare(one.performedAt));

export const query: Domain["query"] = {
	activityFeedData: (_, context) => {
		const { me } = context;
		const seenAt = me.feedSeenAt ?? "";
		const isUnread = ({ performedAt, performedById }: Row) =>
			performedAt > seenAt && performedById !== decodeId(me.id);
		const notifications = newestNotifications(context);
		return {
			unreadCount: notifications.filter(isUnread).length,
			lastClicked: seenAt ? Date.parse(seenAt) : null,
			activityFeedNotifications: notifications.map((notification) => ({
				...notification,
				isAlreadyRead: !isUnread(notification),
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

/** What the feed says about a change, if it is worth telling. */
function actionOf({ kind, record, recordBefore, changedBy }: Change): string | undefined {
	const type = record.__typename;
	const hasNewValue = (field: string) =>
		Boolean(recordBefore && record[field] && record[field] !== recordBefore[field]);
	if (type === "Request" && kind === "created")
		return changedBy ? "created a request" : "sent a request";
	if (type === "Quote" && hasNewValue("quoteStatus")) {
		if (record.quoteStatus === "APPROVED") return "approved a quote";
		if (record.quoteStatus === "CHANGES_REQUESTED") return "asked for changes";
	}
	// Clients do nothing else.
	if (!changedBy) return undefined;
	if (type === "Client" && kind === "created") return "created a client";
	if (type.endsWith("Note") && kind === "created") return "added a note";
	if (type === "Visit" && hasNewValue("isComplete")) return "completed a visit";
	if (type === "Invoice" && hasNewValue("sentAt")) return "sent an invoice";
	if (type === "Quote" && hasNewValue("sentAt")) return "sent a quote";
	return undefined;
}

export const onChange: Domain["onChange"] = (change, { db, now }) => {
	const action = actionOf(change);
	if (!action) return;
	const entry = feedEntryFor({ action, record: change.record, user: change.changedBy }, db);
	db.create("ActivityFeedNotification", { ...entry, performedAt: now().toISOString() });
};
