import { idOf, type Records } from "./records";
import type { Fields, Row } from "./types";

const kinds = {
	"Best time to call": ["ALL_CLIENTS", "Text"],
	"Sends referrals": ["ALL_CLIENTS", "TrueFalse"],
	"Gate code": ["ALL_PROPERTIES", "Text"],
	"Lawn size": ["ALL_PROPERTIES", "Area", "ft"],
	Season: ["ALL_JOBS", "Dropdown"],
	"Crew hours": ["ALL_JOBS", "Numeric", "h"],
	/** Prefilled with the property's gate code. */
	"Gate code for the crew": ["ALL_JOBS", "Text", undefined, "Gate code"],
	"Site plan": ["ALL_QUOTES", "Link"],
	"PO number": ["ALL_INVOICES", "Text"],
} as const;
type Label = keyof typeof kinds;

const SEASONS = ["Spring", "Summer", "Fall", "Winter"];
const typeOf = (kind: string) => `CustomFieldConfiguration${kind}`;
const configurationId = (label: Label) => idOf(typeOf(kinds[label][1]), label);

/** Creates the custom fields of the sample business. */
export function seedCustomFields(db: Records) {
	Object.entries(kinds).forEach(([name, [appliesTo, kind, unit, source]], sortOrder) => {
		const fields = {
			name,
			appliesTo,
			sortOrder,
			unit,
			dropdownOptions: kind === "Dropdown" ? SEASONS : undefined,
			transferedFromId: source && configurationId(source),
			readOnly: false,
			archived: false,
		};
		db.create(typeOf(kind), fields, name);
	});
}

/** The values of one record: `customFields("House 4", { "Gate code": "4821" })`. */
export const sampleCustomFields = (owner: string, values: Partial<Record<Label, unknown>>) =>
	Object.entries(values).map(([label, value]) => {
		const [, kind, unit] = kinds[label as Label];
		return {
			__typename: `CustomField${kind}`,
			id: idOf("CustomField", `${owner}/${label}`),
			label,
			unit,
			dropdownOptions: kind === "Dropdown" ? SEASONS : undefined,
			[`value${kind}`]: value,
			customFieldConfigurationId: configurationId(label as Label),
		};
	});

/** The custom fields for one kind of record ("ALL_JOBS"), in their order. */
export const customFieldConfigurationsOf = (db: Records, appliesTo: string): Row[] =>
	["Text", "Numeric", "TrueFalse", "Dropdown", "Area", "Link"]
		.flatMap((kind) => [...db.all(typeOf(kind))])
		.filter((configuration) => configuration.appliesTo === appliesTo)
		.sort((one, other) => one.sortOrder - other.sortOrder);

/**
 * All custom fields of a record, as a mutation stores them. A value comes from the form
 * (`CustomFieldValueInput`), else from `before`; otherwise it is empty.
 */
export function mergeCustomFields(
	db: Records,
	owner: string,
	appliesTo: string,
	sent: readonly Fields[] | null | undefined,
	before: readonly Fields[] = [],
): Fields[] {
	return customFieldConfigurationsOf(db, appliesTo).map((configuration) => {
		const belongs = (field: Fields) => field.customFieldConfigurationId === configuration.id;
		const kind = configuration.__typename.replace("CustomFieldConfiguration", "");
		const key = `value${kind}`;
		const held = before.find(belongs);
		const input = sent?.find(belongs);
		return {
			__typename: `CustomField${kind}`,
			id: held?.id ?? idOf("CustomField", `${owner}/${configuration.name}`),
			label: configuration.name,
			unit: configuration.unit,
			dropdownOptions: configuration.dropdownOptions,
			[key]: input && key in input ? input[key] : held?.[key],
			customFieldConfigurationId: configuration.id,
		};
	});
}
