import { customFields } from "../../core/customFields";
import { at } from "../../core/day";
import { idOf } from "../../core/records";
import type { Fields, Seed } from "../../core/types";
import { type Item, sowItems } from "../LineItem/catalogue";

const quotes: [client: string, title: string, status: string, items: Item[], more?: Fields][] = [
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

export const seed: Seed["seed"] = (db, { now, business }) => {
	if (business.settings.empty) return;
	quotes.forEach(([client, title, quoteStatus, items, more = {}], index) => {
		const number = 41 + index;
		const { change, signed, viewed, ...fields } = more;
		const createdAt = at(now, -9 + index, 9);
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
				portelloViewedAt: viewed ? at(now, -1, 19) : null,
				signature: signed ? { id: idOf("Signature", `Quote ${number}`), imageUrl: "" } : null,
				customFields: customFields(`Quote ${number}`, {
					"Site plan": { text: "Plan", url: "https://plans.example/site" },
				}),
				createdAt,
				updatedAt: createdAt,
				transitionedAt: createdAt,
				...fields,
			},
			number,
		);
		sowItems(db, "Quote", number, items);
		if (change)
			db.create(
				"QuoteComment",
				{ quoteId: quote.id, comment: change, createdAt: at(now, -1, 20) },
				number,
			);
	});
};
