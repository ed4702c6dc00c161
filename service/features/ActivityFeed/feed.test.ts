import { businessNamed } from "../../core/business";
import { definitions } from "../../core/features";
import { decodeId, idOf } from "../../core/records";
import type { Context, Fields, Row } from "../../core/types";
import { markAsSent } from "../Sending/markAsSent";
import { query } from "./domain";

const business = businessNamed("feed");
const userCalled = (login: string) => business.db.getOrThrow("User", idOf("User", login));
const contextOf = (login: string) => {
	const me = userCalled(login);
	return { business, db: business.db.forUser(me), me, now: business.now() } as Context;
};
const feedOf = (login: string) => {
	const feed = query?.activityFeedData?.({}, contextOf(login)) as Fields;
	return { unread: feed.unreadCount, newest: feed.activityFeedNotifications[0] as Fields };
};
const runMutation = (name: string, args: Fields) => (context: Context) =>
	definitions.mutation()[name]?.(args, context);

const harriet = idOf("Client", "Harriet Bloom");
const openVisit = business.db.all("Visit").find(({ isComplete }) => !isComplete) as Row;
test.each<[string, (context: Context) => unknown, Fields]>([
	[
		"added a note",
		runMutation("clientCreateNote", { clientId: harriet, input: { message: "Dog!" } }),
		{
			linkType: "clients",
			linkId: decodeId(harriet),
			preview: "Dog!",
			clientName: "Harriet Bloom",
		},
	],
	[
		"created a client",
		runMutation("clientCreate", { input: { firstName: "Ada" } }),
		{ linkType: "clients", clientName: "Ada" },
	],
	[
		"completed a visit",
		runMutation("visitComplete", { visitId: openVisit.id }),
		{ linkType: "jobs", additionalData: { visitId: decodeId(openVisit.id) } },
	],
	[
		"sent an invoice",
		(context) => markAsSent("INVOICE_SENT", idOf("Invoice", 1022), context),
		{ linkType: "invoices", linkId: decodeId(idOf("Invoice", 1022)) },
	],
	[
		"approved a quote",
		runMutation("quoteApprove", { quoteId: idOf("Quote", 43) }),
		{ linkType: "quotes", badgeText: "Approved" },
	],
])("the others read that somebody %s", (action, performAction, expectedEntry) => {
	const unreadBefore = feedOf("maya").unread;
	const ownUnreadBefore = feedOf("tom").unread;
	performAction(contextOf("tom"));
	const { unread, newest } = feedOf("maya");
	expect(newest).toMatchObject({ performedBy: "Tom Lindqvist", action, ...expectedEntry });
	expect(unread).toBe(unreadBefore + 1);
	expect(feedOf("tom").unread).toBe(ownUnreadBefore);
});

test("the feed tells what clients do", () => {
	business.db.create("Request", { clientId: harriet, title: "Hedge" });
	expect(feedOf("maya").newest).toMatchObject({
		performedBy: "Harriet Bloom",
		action: "sent a request",
		secondaryTitle: "Hedge",
	});
});
