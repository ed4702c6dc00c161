import type { Business } from "../../core/business";
import { sampleCustomFields } from "../../core/customFields";
import { instantInDays } from "../../core/dates";
import { idOf, type Records } from "../../core/records";
import type { Seed } from "../../core/types";
import { sampleFile } from "../Client/sampleFiles";
import { amountsOf } from "../LineItem/amounts";
import { createSampleLineItems, type SampleLineItem } from "../LineItem/sampleCatalogue";

interface SampleQuote {
	/** Also the quote's seed name. */
	number: number;
	client: string;
	title: string;
	status: string;
	lineItems: SampleLineItem[];
	requestTitle?: string;
	discount?: { rate: number; type: "Unit" | "Percent" };
	deposit?: { rate: number; type: "Unit" | "Percent" };
	/** What the client wants to have changed. */
	changeRequest?: string;
	isSigned?: boolean;
	/** Whether the client has opened it in the portal. */
	isViewed?: boolean;
}

const quotes: SampleQuote[] = [
	{
		number: 41,
		client: "Dylan Cardinal",
		title: "Back yard sod",
		status: "DRAFT",
		lineItems: [["Sod installation", 900]],
	},
	{
		number: 42,
		client: "Lily Whitford",
		title: "Monthly garden care",
		status: "AWAITING_RESPONSE",
		lineItems: [
			["Garden bed maintenance", 4],
			["Black mulch", 2, { optional: true, recommended: true }],
		],
		requestTitle: "Monthly garden care",
		isViewed: true,
	},
	{
		number: 43,
		client: "Edith Sawchuk",
		title: "Hedge and tree work",
		status: "CHANGES_REQUESTED",
		lineItems: [
			["Hedge trimming", 4],
			["Tree pruning", 2],
		],
		changeRequest: "Could you leave the lilac by the kitchen window as it is?",
		isViewed: true,
	},
	{
		number: 44,
		client: "Grace Oyelaran",
		title: "Playground sod",
		status: "APPROVED",
		lineItems: [["Sod installation", 1800]],
		deposit: { rate: 25, type: "Percent" },
		isSigned: true,
		isViewed: true,
	},
	{
		number: 45,
		client: "Sofia Lindgren",
		title: "Front bed redesign",
		status: "CONVERTED",
		lineItems: [["Landscape design consultation"], ["Perennial, 1 gallon", 22]],
		requestTitle: "Front bed redesign",
		discount: { rate: 50, type: "Unit" },
		isSigned: true,
	},
	{
		number: 46,
		client: "Marcus Reid",
		title: "Weekly lawn care",
		status: "ARCHIVED",
		lineItems: [["Lawn mowing", 20]],
	},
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

function createReviews(db: Records, now: Date): string[] {
	return reviews.map(([displayName, rating, daysAgo, comment], index) => {
		const reviewer = { displayName, isAnonymous: !displayName, profilePhotoUrl: null };
		const updatedAt = instantInDays(now, -daysAgo, 12);
		return db.create("Review", { rating, comment, updatedAt, reviewer }, index).id;
	});
}

/** Adds pictures, files and reviews to a quote. */
function createSections(db: Records, now: Date, { files }: Business) {
	const reviewIds = createReviews(db, now);
	const createAttachment = (fileNumber: number) => {
		const { bytes, fileName, contentType } = sampleFile(fileNumber);
		const key = `quote-${fileNumber}`;
		files.set(key, { type: contentType, bytes });
		return db.create("QuoteAttachment", { key, fileName, contentType }, fileNumber).id;
	};
	const createSectionId = (name: string) => db.create("QuoteSection", {}, name).id;
	const sections = {
		introduction: {
			id: createSectionId("introduction"),
			title: "A lawn by summer",
			body: "Thank you for having us over, Grace.\nThe children can play on it three weeks after we lay it.",
			imageSignedId: createAttachment(51),
		},
		images: {
			id: createSectionId("images"),
			imageIds: [52, 55, 56].map(createAttachment),
		},
		attachments: {
			id: createSectionId("attachments"),
			attachmentIds: [59, 57].map(createAttachment),
		},
		reviews: { id: createSectionId("reviews"), reviewIds: reviewIds.slice(0, 2) },
	};
	db.update(db.getOrThrow("Quote", idOf("Quote", 44)), { sections });
}

/** Lets the client pay a quote in two parts. */
function createPaymentSchedule(db: Records) {
	const quote = db.getOrThrow("Quote", idOf("Quote", 44));
	const { total } = amountsOf(db, quote);
	const schedule = db.create("ProgressInvoicingSchedule", { mode: "percent" }, "Q44");
	const progressInvoicingScheduleId = schedule.id;
	const instalments = [
		{ ratio: 0.25, description: "To book the date", isDeposit: true },
		{ ratio: 0.75, description: "When the lawn is down", isDeposit: false },
	];
	for (const [index, instalment] of instalments.entries())
		db.create(
			"ScheduledInvoice",
			{ ...instalment, amount: instalment.ratio * total, progressInvoicingScheduleId },
			`Q44/${index}`,
		);
	db.update(quote, { progressInvoicingScheduleId });
}

/** Adds a choice between two line items to a quote. */
function createChoiceSet(db: Records) {
	const quoteId = idOf("Quote", 46);
	const selectedOptionId = idOf("QuoteLineItem", "46/0");
	const otherOption = {
		...db.getOrThrow("QuoteLineItem", selectedOptionId),
		id: undefined,
		name: "Lawn mowing and edging",
		unitPrice: 74,
		optional: true,
	};
	const { id: otherOptionId } = db.create("QuoteLineItem", otherOption, "46/1");
	const optionIds = [selectedOptionId, otherOptionId];
	db.create("ChoiceSet", { name: "Lawn care", quoteId, selectedOptionId, optionIds }, 46);
}

function createQuote(db: Records, now: Date, sampleQuote: SampleQuote) {
	const { number, client, changeRequest, requestTitle, discount, deposit } = sampleQuote;
	// The sample quotes were made on successive days, number 41 nine days ago.
	const createdAt = instantInDays(now, number - 50, 9);
	const quote = db.create(
		"Quote",
		{
			clientId: idOf("Client", client),
			propertyId: idOf("Property", client),
			quoteNumber: String(number),
			quoteStatus: sampleQuote.status,
			title: sampleQuote.title,
			message: "Thank you for asking us. Here is what we suggest.",
			contractDisclaimer: "This quote is valid for the next 30 days.",
			salespersonId: idOf("User", "tom"),
			taxRateId: idOf("TaxRate", "Idaho sales tax"),
			portelloViewedAt: sampleQuote.isViewed ? instantInDays(now, -1, 19) : null,
			signature: sampleQuote.isSigned
				? { id: idOf("Signature", `Quote ${number}`), imageUrl: "" }
				: null,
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
			...(requestTitle && { requestId: idOf("Request", requestTitle) }),
			...(discount && { discount }),
			...(deposit && { deposit }),
		},
		number,
	);
	createSampleLineItems(db, "Quote", number, sampleQuote.lineItems);
	// A quote's job was created when the quote was converted.
	for (const job of db.where("Job", "quoteId", quote.id)) db.update(job, { createdAt });
	if (changeRequest)
		db.create(
			"QuoteComment",
			{ quoteId: quote.id, comment: changeRequest, createdAt: instantInDays(now, -1, 20) },
			number,
		);
}

export const seed: Seed["seed"] = (db, { now, business }) => {
	if (business.settings.empty) return;
	for (const quote of quotes) createQuote(db, now, quote);
	createSections(db, now, business);
	createPaymentSchedule(db);
	createChoiceSet(db);
};
