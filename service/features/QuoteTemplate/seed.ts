import type { Seed } from "../../core/types";
import { services } from "../LineItem/sampleCatalogue";

const templates: [name: string, services: (keyof typeof services)[], otherFields?: object][] = [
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
	for (const [name, serviceNames, otherFields] of templates)
		db.create(
			"QuoteTemplate",
			{
				name,
				title: name,
				...otherFields,
				lineItems: serviceNames.map((serviceName) => {
					const [unitPrice, description] = services[serviceName];
					return {
						name: serviceName,
						description,
						category: "SERVICE",
						quantity: 1,
						unitPrice,
						taxable: true,
						optional: false,
						recommended: false,
						textOnly: false,
					};
				}),
			},
			name,
		);
};
