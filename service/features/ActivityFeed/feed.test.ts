import { businessNamed } from "../../core/business";
import { decodeId, idOf } from "../../core/records";
import type { Context, Domain, Fields, Row } from "../../core/types";
import { mutation as clients } from "../Client/domain";
import { mutation as notes } from "../Note/domain";
import { mutation as quotes } from "../Quote/domain";
import { markAsSent } from "../Sending/domain";
import { mutation as visits } from "../Visit/domain";
import { query } from "./domain";

const shop = businessNamed("feed");
const userCalled = (login: string) => shop.db.getOrThrow("User", idOf("User", login));
const contextOf = (login: string) => {
	const me = userCalled(login);
	return { business: shop, db: shop.db.forUser(me), me, now: shop.now() } as Context;
};
const feedOf = (login: string) => {
	const feed = query?.activityFeedData?.({}, contextOf(login)) as Fields;
	return { unread: feed.unreadCount, newest: feed.activityFeedNotifications[0] as Fields };
};
const run = (mutations: Domain["mutation"], name: string, args: Fields, context: Context) =>
	mutations?.[name]?.(args, context);

const harriet = idOf("Client", "Harriet Bloom");
const open = shop.db.all("Visit").find(({ isComplete }) => !isComplete) as Row;
test.each<[string, (context: Context) => unknown, Fields]>([
	[
		"added a note",
		(context) =>
			run(notes, "clientCreateNote", { clientId: harriet, input: { message: "Dog!" } }, context),
		{
			linkType: "clients",
			linkId: decodeId(harriet),
			preview: "Dog!",
			clientName: "Harriet Bloom",
		},
	],
	[
		"created a client",
		(context) => run(clients, "clientCreate", { input: { firstName: "Ada" } }, context),
		{ linkType: "clients", clientName: "Ada" },
	],
	[
		"completed a visit",
		(context) => run(visits, "visitComplete", { visitId: open.id }, context),
		{ linkType: "jobs", additionalData: { visitId: decodeId(open.id) } },
	],
	[
		"sent an invoice",
		(context) => markAsSent("INVOICE_SENT", idOf("Invoice", 1022), context),
		{ linkType: "invoices", linkId: decodeId(idOf("Invoice", 1022)) },
	],
	[
		"approved a quote",
		(context) => run(quotes, "quoteApprove", { quoteId: idOf("Quote", 43) }, context),
		{ linkType: "quotes", badgeText: "Approved" },
	],
])("the others read that somebody %s", (action, act, about) => {
	const [before, own] = [feedOf("maya").unread, feedOf("tom").unread];
	act(contextOf("tom"));
	const { unread, newest } = feedOf("maya");
	expect(newest).toMatchObject({ performedBy: "Tom Lindqvist", action, ...about });
	expect([unread, feedOf("tom").unread]).toEqual([before + 1, own]);
});

test("the feed tells what clients do", () => {
	shop.db.create("Request", { clientId: harriet, title: "Hedge" });
	const news = { performedBy: "Harriet Bloom", action: "sent a request", secondaryTitle: "Hedge" };
	expect(feedOf("maya").newest).toMatchObject(news);
});
