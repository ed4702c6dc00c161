import type { Seed } from "../../core/types";
import { services } from "../LineItem/sampleCatalogue";

const templates: [name: string, items: (keyof typeof services)[], more?: object][] = [
	["Spring package", ["Spring clean-up", "Core aeration", "Fertilizer application"]],
	[
		"New lawn",
		["Sod installation", "Irrigation start-up"],
		{
			deposit: { rate: 25, type: "Percent" },
			message: "The plants are ordered with your deposit.",
		},
	],
	["Fall package", ["Fall leaf removal", "Hedge trimming"]],
];

/** Templates for quotes that the office has prepared. */
export const seed: Seed["seed"] = (db, { business }) => {
	if (business.settings.empty) return;
	for (const [name, items, more] of templates)
		db.create(
			"QuoteTemplate",
			{
				name,
				title: name,
				...more,
				lineItems: items.map((item) => ({
					name: item,
					description: services[item][1],
					category: "SERVICE",
					quantity: 1,
					unitPrice: services[item][0],
					taxable: true,
					optional: false,
					recommended: false,
					textOnly: false,
				})),
			},
			name,
		);
};
