import { idOf, type Records } from "./records";
import type { Fields, Row } from "./types";

type Kind = "Text" | "TrueFalse" | "Area" | "Dropdown" | "Numeric" | "Link";

interface SampleField {
	appliesTo: string;
	kind: Kind;
	unit?: string;
	/** The property's field that prefills this one. */
	prefilledFrom?: Label;
}

type Label =
	| "Best time to call"
	| "Sends referrals"
	| "Gate code"
	| "Lawn size"
	| "Season"
	| "Crew hours"
	| "Gate code for the crew"
	| "Site plan"
	| "PO number";

const sampleFields: Record<Label, SampleField> = {
	"Best time to call": { appliesTo: "ALL_CLIENTS", kind: "Text" },
	"Sends referrals": { appliesTo: "ALL_CLIENTS", kind: "TrueFalse" },
	"Gate code": { appliesTo: "ALL_PROPERTIES", kind: "Text" },
	"Lawn size": { appliesTo: "ALL_PROPERTIES", kind: "Area", unit: "ft" },
	Season: { appliesTo: "ALL_JOBS", kind: "Dropdown" },
	"Crew hours": { appliesTo: "ALL_JOBS", kind: "Numeric", unit: "h" },
	"Gate code for the crew": { appliesTo: "ALL_JOBS", kind: "Text", prefilledFrom: "Gate code" },
	"Site plan": { appliesTo: "ALL_QUOTES", kind: "Link" },
	"PO number": { appliesTo: "ALL_INVOICES", kind: "Text" },
};

const SEASONS = ["Spring", "Summer", "Fall", "Winter"];
const optionsOf = (kind: Kind) => (kind === "Dropdown" ? SEASONS : undefined);

const configurationTypeOf = (kind: string) => `CustomFieldConfiguration${kind}`;
const configurationIdOf = (label: Label) =>
	idOf(configurationTypeOf(sampleFields[label].kind), label);

/** Creates the custom fields of the sample business. */
export function seedCustomFields(db: Records) {
	Object.entries(sampleFields).forEach(([name, field], sortOrder) => {
		const { appliesTo, kind, unit, prefilledFrom } = field;
		const configuration = {
			name,
			appliesTo,
			sortOrder,
			unit,
			dropdownOptions: optionsOf(kind),
			transferedFromId: prefilledFrom && configurationIdOf(prefilledFrom),
			readOnly: false,
			archived: false,
		};
		db.create(configurationTypeOf(kind), configuration, name);
	});
}

/** The values of one record: `sampleCustomFields("House 4", { "Gate code": "4821" })`. */
export const sampleCustomFields = (owner: string, values: Partial<Record<Label, unknown>>) =>
	Object.entries(values).map(([name, value]) => {
		const label = name as Label;
		const { kind, unit } = sampleFields[label];
		return {
			__typename: `CustomField${kind}`,
			id: idOf("CustomField", `${owner}/${label}`),
			label,
			unit,
			dropdownOptions: optionsOf(kind),
			[`value${kind}`]: value,
			customFieldConfigurationId: configurationIdOf(label),
		};
	});

/** The custom fields for one kind of record ("ALL_JOBS"), in their order. */
export const customFieldConfigurationsOf = (db: Records, appliesTo: string): Row[] =>
	["Text", "Numeric", "TrueFalse", "Dropdown", "Area", "Link"]
		.flatMap((kind) => db.all(configurationTypeOf(kind)))
		.filter((configuration) => configuration.appliesTo === appliesTo)
		.sort((one, other) => one.sortOrder - other.sortOrder);

interface CustomFieldChanges {
	/** The record's id, or another name for it. The ids of its first values are derived from it. */
	owner: string;
	/** The kind of record, such as "ALL_JOBS". */
	appliesTo: string;
	/** What the form has sent (`CustomFieldValueInput`). */
	inputs?: readonly Fields[] | null;
	fieldsBefore?: readonly Fields[];
}

/**
 * All custom fields of a record, as a mutation stores them. A value comes from the form, else from the record's fields
 * before; otherwise it is empty.
 */
export function mergeCustomFields(
	db: Records,
	{ owner, appliesTo, inputs, fieldsBefore = [] }: CustomFieldChanges,
): Fields[] {
	return customFieldConfigurationsOf(db, appliesTo).map((configuration) => {
		const isConfigured = (field: Fields) => field.customFieldConfigurationId === configuration.id;
		const input = inputs?.find(isConfigured);
		const fieldBefore = fieldsBefore.find(isConfigured);
		const kind = configuration.__typename.replace("CustomFieldConfiguration", "");
		const valueName = `value${kind}`;
		const hasNewValue = input && valueName in input;
		return {
			__typename: `CustomField${kind}`,
			id: fieldBefore?.id ?? idOf("CustomField", `${owner}/${configuration.name}`),
			label: configuration.name,
			unit: configuration.unit,
			dropdownOptions: configuration.dropdownOptions,
			[valueName]: hasNewValue ? input[valueName] : fieldBefore?.[valueName],
			customFieldConfigurationId: configuration.id,
		};
	});
}
