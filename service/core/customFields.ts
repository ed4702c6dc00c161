import { idOf, type Records } from "./records";

const kinds = {
	"Best time to call": ["ALL_CLIENTS", "Text"],
	"Sends referrals": ["ALL_CLIENTS", "TrueFalse"],
	"Gate code": ["ALL_PROPERTIES", "Text"],
	"Lawn size": ["ALL_PROPERTIES", "Area", "ft"],
	Season: ["ALL_JOBS", "Dropdown"],
	"Crew hours": ["ALL_JOBS", "Numeric", "h"],
	"Site plan": ["ALL_QUOTES", "Link"],
	"PO number": ["ALL_INVOICES", "Text"],
} as const;
type Label = keyof typeof kinds;

/** The fields that the sample business added to its records. */
export function sowCustomFields(db: Records) {
	Object.entries(kinds).forEach(([name, [appliesTo]], sortOrder) => {
		const fields = { name, appliesTo, sortOrder, readOnly: false, archived: false };
		db.create("CustomFieldConfiguration", fields, name);
	});
}

/** One record's values: `customFields("House 4", { "Gate code": "4821" })`. */
export const customFields = (owner: string, values: Partial<Record<Label, unknown>>) =>
	Object.entries(values).map(([label, value]) => {
		const [, kind, unit] = kinds[label as Label];
		return {
			__typename: `CustomField${kind}`,
			id: idOf("CustomField", `${owner}/${label}`),
			label,
			unit,
			dropdownOptions: kind === "Dropdown" ? ["Spring", "Summer", "Fall", "Winter"] : undefined,
			[`value${kind}`]: value,
			customFieldConfigurationId: idOf("CustomFieldConfiguration", label),
		};
	});
