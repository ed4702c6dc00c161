import type { Business } from "../../core/business";
import { sampleCustomFields } from "../../core/customFields";
import { instantInDays } from "../../core/dates";
import { idOf, type Records } from "../../core/records";
import type { Fields, Seed } from "../../core/types";
import { sampleFile } from "../Client/sampleFiles";
import { amountsOf } from "../LineItem/amounts";
import { createSampleLineItems, type SampleLineItem } from "../LineItem/sampleCatalogue";

const quotes: [
	client: string,
	title: string,
	status: string,
	items: SampleLineItem[],
	more?: Fields,
][] = [
	["Dylan Cardinal", "Back yard sod", "DRAFT", [["Sod installation", 900]]],
	[
		"Lily Whitford",
		"Monthly garden care",
		"AWAITING_RESPONSE",
		[
			["Garden bed maintenance", 4],
			["Black mulch", 2, { optional: true, recommended: true }],
		],
		{ requestId: idOf("Request", "Monthly garden care"), viewed: true },
	],
	[
		"Edith Sawchuk",
		"Hedge and tree work",
		"CHANGES_REQUESTED",
		[
			["Hedge trimming", 4],
			["Tree pruning", 2],
		],
		{ change: "Could you leave the lilac by the kitchen window as it is?", viewed: true },
	],
	[
		"Grace Oyelaran",
		"Playground sod",
		"APPROVED",
		[["Sod installation", 1800]],
		{ deposit: { rate: 25, type: "Percent" }, signed: true, viewed: true },
	],
	[
		"Sofia Lindgren",
		"Front bed redesign",
		"CONVERTED",
		[["Landscape design consultation"], ["Perennial, 1 gallon", 22]],
		{
			requestId: idOf("Request", "Front bed redesign"),
			discount: { rate: 50, type: "Unit" },
			signed: true,
		},
	],
	["Marcus Reid", "Weekly lawn care", "ARCHIVED", [["Lawn mowing", 20]]],
];

const reviews: [name: string | null, rating: number | null, daysAgo: number, comment: string][] = [
	["Harriet B.", 5, 12, "On time every week, and the edges are as straight as a ruler."],
	[
		"Ray T.",
		5,
		40,
		"They took out the old sod, levelled the yard, put in the new lawn and cleaned the drive afterwards. When the corner by the downspout sank after the first rain, somebody came the next morning, lifted the pieces, filled in soil and rolled it again without being asked twice. Our neighbours have called them since, and so has my mother.",
	],
	["Mei C.", 4, 3, "Friendly crew. The gate was left open once."],
	[null, 5, 90, "Great work."],
	["Owen P.", 3, 200, "Good result, but it took two visits more than planned."],
	["Ana V.", null, 20, "Thank you!"],
];

/** Adds pictures, files and reviews to a quote, which is signed and billed in two parts. */
function sowSections(db: Records, now: Date, { files }: Business) {
	const reviewIds = reviews.map(([displayName, rating, days, comment], index) => {
		const reviewer = { displayName, isAnonymous: !displayName, profilePhotoUrl: null };
		const fields = { rating, comment, updatedAt: instantInDays(now, -days, 12), reviewer };
		return db.create("Review", fields, index).id;
	});
	const file = (index: number) => {
		const { bytes, fileName, contentType } = sampleFile(index);
		const key = `quote-${index}`;
		files.set(key, { type: contentType, bytes });
		return db.create("QuoteAttachment", { key, fileName, contentType }, index).id;
	};
	const section = (name: string) => db.create("QuoteSection", {}, name).id;
	const quote = db.getOrThrow("Quote", idOf("Quote", 44));
	const totalAmount = amountsOf(db, quote).total;
	const schedule = db.create("ProgressInvoicingSchedule", { mode: "percent" }, "Q44");
	const parts = [
		{ ratio: 0.25, description: "To book the date", isDeposit: true },
		{ ratio: 0.75, description: "When the lawn is down", isDeposit: false },
	];
	parts.forEach((part, index) => {
		db.create(
			"ScheduledInvoice",
			{
				...part,
				amount: part.ratio * totalAmount,
				progressInvoicingScheduleId: schedule.id,
			},
			`Q44/${index}`,
		);
	});
	db.update(quote, {
		progressInvoicingScheduleId: schedule.id,
		sections: {
			introduction: {
				id: section("introduction"),
				title: "A lawn by summer",
				body: "Thank you for having us over, Grace.\nThe children can play on it three weeks after we lay it.",
				imageSignedId: file(51),
			},
			images: { id: section("images"), imageIds: [file(52), file(55), file(56)] },
			attachments: { id: section("attachments"), attachmentIds: [file(59), file(57)] },
			reviews: { id: section("reviews"), reviewIds: reviewIds.slice(0, 2) },
		},
	});
}

/** Adds a choice between two line items to a quote. */
function sowChoice(db: Records) {
	const quoteId = idOf("Quote", 46);
	const selectedOptionId = idOf("QuoteLineItem", "46/0");
	const other = { ...db.getOrThrow("QuoteLineItem", selectedOptionId), id: undefined };
	const more = { name: "Lawn mowing and edging", unitPrice: 74, optional: true };
	const { id } = db.create("QuoteLineItem", { ...other, ...more }, "46/1");
	const optionIds = [selectedOptionId, id];
	db.create("ChoiceSet", { name: "Lawn care", quoteId, selectedOptionId, optionIds }, 46);
}

export const seed: Seed["seed"] = (db, { now, business }) => {
	if (business.settings.empty) return;
	quotes.forEach(([client, title, quoteStatus, items, more = {}], index) => {
		const number = 41 + index;
		const { change, signed, viewed, ...fields } = more;
		const createdAt = instantInDays(now, -9 + index, 9);
		const quote = db.create(
			"Quote",
			{
				clientId: idOf("Client", client),
				propertyId: idOf("Property", client),
				quoteNumber: String(number),
				quoteStatus,
				title,
				message: "Thank you for asking us. Here is what we suggest.",
				contractDisclaimer: "This quote is valid for the next 30 days.",
				salespersonId: idOf("User", "tom"),
				taxRateId: idOf("TaxRate", "Idaho sales tax"),
				previewUrl: `https://portal.example/quotes/${number}`,
				portelloViewedAt: viewed ? instantInDays(now, -1, 19) : null,
				signature: signed ? { id: idOf("Signature", `Quote ${number}`), imageUrl: "" } : null,
				paymentSettings: {
					allowPortelloAchPayments: true,
					allowPortelloCreditCardPayments: true,
					mandatoryPaymentMethodOnFile: false,
				},
				customFields: sampleCustomFields(`Quote ${number}`, {
					"Site plan": { text: "Plan", url: "https://plans.example/site" },
				}),
				createdAt,
				updatedAt: createdAt,
				transitionedAt: createdAt,
				...fields,
			},
			number,
		);
		createSampleLineItems(db, "Quote", number, items);
		// A quote's job was created when the quote was converted.
		for (const job of db.where("Job", "quoteId", quote.id)) db.update(job, { createdAt });
		if (change)
			db.create(
				"QuoteComment",
				{ quoteId: quote.id, comment: change, createdAt: instantInDays(now, -1, 20) },
				number,
			);
	});
	sowSections(db, now, business);
	sowChoice(db);
};
