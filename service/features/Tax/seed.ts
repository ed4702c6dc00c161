import { idOf } from "../../core/records";
import type { Seed } from "../../core/types";

export const needs = ["Account"];

/** One of the tax rates has two parts: a resort town adds its own tax to the state's. */
export const seed: Seed["seed"] = (db) => {
	const component = (name: string, tax: number) => ({
		id: idOf("TaxRateComponent", name),
		name,
		label: `${name} (${tax}%)`,
		tax,
	});
	db.create(
		"TaxRate",
		{
			name: "Ketchum",
			tax: 8.5,
			description: "State and local option tax",
			label: "Ketchum (8.5%)",
			default: false,
			components: [component("Idaho", 6), component("Local option", 2.5)],
		},
		"Ketchum",
	);
};
