import { TZDate } from "@date-fns/tz";
import { type Business, businessOfEmail } from "./core/business";
import { definitions } from "./core/features";
import type { Context, Fields } from "./core/types";

/** Somebody signs up in this time zone. It is Monday, July 6, from New York to Auckland. */
async function signUp(timezone: string, more: Fields = {}) {
	const email = `ana@${timezone.replace("/", "-")}-${Math.random()}.example`;
	const body = { email, password: "grass-6", user_name: "Ana Ortiz", timezone, ...more };
	await definitions.rest()["POST /signup"]!({ body } as never);
	const business = businessOfEmail(email) as Business;
	business.settings.now = "2026-07-06T11:00:00.000Z";
	const [me] = business.db.all("User");
	return { business, db: business.db, me, now: business.now(), headers: {}, claims: {} } as Context;
}

const runQuery = (name: string, context: Context, args: Fields = {}) =>
	definitions.query()[name]!(args, context) as Fields;
const runMutation = (name: string, context: Context, args: Fields) =>
	definitions.mutation()[name]!(args, context) as Fields;

const addClient = (context: Context, attributes: Fields = {}) => {
	const properties = [{ street1: "12 Ryrie Street" }];
	const { client } = runMutation("upsertClient", context, {
		attributes: { firstName: "Nora", lastName: "Berg", properties, ...attributes },
	});
	return { client, property: context.db.where("Property", "clientId", client.id)[0]! };
};

describe.each(["America/New_York", "Europe/London", "Australia/Melbourne", "Pacific/Auckland"])(
	"in %s",
	(timezone) => {
		const instant = (day: number, hour: number) =>
			new TZDate(2026, 6, day, hour, timezone).toISOString();

		test("visits are on the day and at the hour for which they were planned", async () => {
			const context = await signUp(timezone);
			const { db, me } = context;
			const { client, property } = addClient(context);
			const planned = { date: "2026-07-07", timezone };
			for (const [time, inWords] of [
				["09:00", "Tuesday, July 7 at 9:00 AM"],
				[undefined, "Tuesday, July 7"],
			]) {
				const job = db.create("Job", { clientId: client.id, propertyId: property.id });
				const schedule = { startAt: { ...planned, time }, teamMemberIdsToAssign: [me.id] };
				const { createdVisits } = runMutation("visitCreate", context, {
					jobId: job.id,
					input: { visits: [{ schedule }] },
				});
				const status = definitions.fields().Visit!.visitStatus!(createdVisits[0], {}, context);
				expect(status).toBe("UPCOMING");
				const booking = { attachmentId: job.id, messageType: "JOB_BOOKING_CONFIRMATION" };
				expect(runQuery("commsSmsTemplates", context, booking).message).toContain(
					`booked for ${inWords}, 12 Ryrie Street.`,
				);
			}
			const { assignees } = runQuery("mapView", context, {
				filter: { occursWithin: { startDate: "2026-07-07" }, assignedTo: [me.id] },
			});
			expect(assignees[0].totalCount).toBe(2);
		});

		test("a task for each Tuesday is on Tuesdays, and an invoice is due on its day", async () => {
			const context = await signUp(timezone);
			const { db } = context;
			const recurrenceRule = "DTSTART:20260707T000000Z\nRRULE:FREQ=WEEKLY;INTERVAL=1;BYDAY=TU";
			const startAt = instant(7, 9);
			runMutation("taskCreate", context, { input: { title: "Fill up", startAt, recurrenceRule } });
			const days = db.all("Task").map((task) => new TZDate(task.startAt, timezone));
			expect(days.length).toBeGreaterThan(50);
			expect(new Set(days.map((day) => `${day.getDay()} ${day.getHours()}`))).toEqual(
				new Set(["2 9"]),
			);

			const { client } = addClient(context);
			const { invoice } = runMutation("invoiceCreate", context, {
				input: {
					clientId: client.id,
					lineItems: [{ name: "Hedge", cost: 180 }],
					issuedDate: instant(6, 0),
					dueDetails: { dueDate: instant(20, 0) },
				},
			});
			expect([invoice.issuedDate, invoice.dueDate]).toEqual(["2026-07-06", "2026-07-20"]);
		});
	},
);

test.each([
	[
		"America/Chicago",
		"United States",
		"$ %b %d, %Y",
		"208 555 0111",
		"(208) 555-0111",
		"+12085550111",
	],
	["UTC", "United States", "$ %b %d, %Y", "208 555 0111", "(208) 555-0111", "+12085550111"],
	["America/Toronto", "Canada", "$ %Y-%m-%d", "416 555 0111", "(416) 555-0111", "+14165550111"],
	["Australia/Melbourne", "Australia", "$ %d/%m/%Y", "0412345678", "0412 345 678", "+61412345678"],
	["Asia/Singapore", "Singapore", "$ %d/%m/%Y", "81234567", "8123 4567", "+6581234567"],
	["Europe/London", "United Kingdom", "£ %d/%m/%Y", "07700900123", "07700 900123", "+447700900123"],
	["Asia/Kolkata", "India", "₹ %d/%m/%Y", "8123456789", "081234 56789", "+918123456789"],
	[
		"Mars/Olympus",
		"United States",
		"$ %b %d, %Y",
		"+61 412 345 678",
		"+61 412 345 678",
		"+61412345678",
	],
])(
	"somebody who signs up in %s has a business in %s",
	async (timezone, country, formats, typed, friendly, raw) => {
		const context = await signUp(timezone);
		const account = runQuery("account", context);
		const { currencySymbol, dateFormat } = account.settings.localization;
		expect([account.country, `${currencySymbol} ${dateFormat}`]).toEqual([country, formats]);

		const { client } = addClient(context, { phones: [{ number: typed, primary: true }] });
		expect(client.phones[0]).toMatchObject({ friendly, normalizedPhoneNumber: raw });
		const input = {
			recipients: [typed],
			type: "QUOTE_SENT",
			message: "Hello",
			attachmentId: client.id,
		};
		runMutation("workObjectSendSms", context, { input });
		const searchTerm = typed.replaceAll(" ", "").slice(0, 6);
		const found = runQuery("conversations", context, {
			searchTerm,
			filter: { includeEmptyConversations: true },
		});
		expect(found.map((one: Fields) => one.externalPhoneNumber)).toEqual([raw]);
	},
);

test("the first tax rate of a business is the default, also for the clients whom it has already", async () => {
	const context = await signUp("Australia/Melbourne");
	const { property } = addClient(context);
	const rates = [10, 5].map(
		(rate) => runMutation("taxCreate", context, { input: { name: `GST ${rate}`, rate } }).tax,
	);
	expect(rates.map((rate) => rate.default)).toEqual([true, false]);
	expect([property, addClient(context).property].map(({ taxRateId }) => taxRateId)).toEqual([
		rates[0].id,
		rates[0].id,
	]);
});

test.each([
	["Hill Panes", "Hill Panes", "ANA-HILL"],
	["", "Ana Ortiz", "ANA"],
])("clients of the business %p read its own name and address", async (account_name, name, code) => {
	const context = await signUp("Europe/London", { account_name });
	const { client } = addClient(context);
	const words = runQuery("commsEmailTemplates", context, {
		attachmentId: client.id,
		messageType: "BALANCE_ADJUSTMENT_RECEIPT_SENT",
	});
	expect(words.subject).toBe(`Receipt from ${name}`);
	const [{ possibleOwners }] = runQuery("replyToOwnership", context, { id: client.id }).nodes;
	expect(possibleOwners.nodes[0]).toMatchObject({
		name,
		email: { raw: context.me.email.raw },
	});
	expect(runQuery("referralDetails", context).referralCode).toBe(code);
});
