import { type Change, decodeId } from "../../core/records";
import type { Context, Domain } from "../../core/types";
import { entryOf } from "./entry";

/** The newest first, also of those from the same moment. */
const feedOf = ({ db }: Context) =>
	[...db.all("ActivityFeedNotification")]
		.reverse()
		.sort((a, b) => b.performedAt.localeCompare(a.performedAt));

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

/** What the feed says about a change, if it is worth telling. */
function actionOf({ kind, record, recordBefore, changedBy }: Change): string | undefined {
	const type = record.__typename;
	const isNew = (field: string) =>
		Boolean(recordBefore && record[field] && record[field] !== recordBefore[field]);
	if (type === "Request" && kind === "created")
		return changedBy ? "created a request" : "sent a request";
	if (type === "Quote" && isNew("quoteStatus")) {
		if (record.quoteStatus === "APPROVED") return "approved a quote";
		if (record.quoteStatus === "CHANGES_REQUESTED") return "asked for changes";
	}
	// Clients do nothing else.
	if (!changedBy) return undefined;
	if (type === "Client" && kind === "created") return "created a client";
	if (type.endsWith("Note") && kind === "created") return "added a note";
	if (type === "Visit" && isNew("isComplete")) return "completed a visit";
	if (type === "Invoice" && isNew("sentAt")) return "sent an invoice";
	if (type === "Quote" && isNew("sentAt")) return "sent a quote";
	return undefined;
}

export const onChange: Domain["onChange"] = (change, { db, now }) => {
	const action = actionOf(change);
	if (!action) return;
	const entry = entryOf(action, change.record, db, change.changedBy);
	db.create("ActivityFeedNotification", { ...entry, performedAt: now().toISOString() });
};
