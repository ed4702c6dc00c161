import { UserError } from "../../core/errors";
import type { Domain } from "../../core/types";

export const search: Domain["search"] = { TaxRate: ({ name, label }) => `${name} ${label}` };

export const mutation: Domain["mutation"] = {
	taxCreate: ({ input: { name, rate, internalDescription } }, { db }) => {
		const isTaken = db.all("TaxRate").some((one) => one.name === name);
		if (isTaken) throw new UserError("name", "Name has already been taken");
		const label = `${name} (${rate}%)`;
		const fields = { name, label, tax: rate, description: internalDescription, default: false };
		return { tax: db.create("TaxRate", fields) };
	},
};
