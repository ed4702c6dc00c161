import { withFirstOptions } from "./takeDefaults";
import type { CustomFieldConfiguration, CustomFieldValue } from "./types";

/** What a mutation takes of one custom field: the value of its kind. */
export interface CustomFieldAttributes {
	customFieldConfigurationId: string;
	valueText?: string | null;
	valueNumeric?: number | null;
	valueTrueFalse?: boolean | null;
	valueDropdown?: string | null;
	valueArea?: { length?: number | null; width?: number | null } | null;
	valueLink?: { text?: string | null; url?: string | null } | null;
}

/** Forms hold some numbers as they were typed. */
const toNumber = (value: unknown): number | null => {
	const text = String(value ?? "").trim();
	return text && Number.isFinite(Number(text)) ? Number(text) : null;
};

function attributesOf(
	field: CustomFieldValue,
): Omit<CustomFieldAttributes, "customFieldConfigurationId"> {
	const { valueArea, valueLink } = field;
	switch (field.__typename) {
		case "CustomFieldText":
			return { valueText: field.valueText };
		case "CustomFieldNumeric":
			return { valueNumeric: toNumber(field.valueNumeric) };
		case "CustomFieldTrueFalse":
			return { valueTrueFalse: Boolean(field.valueTrueFalse) };
		case "CustomFieldDropdown":
			return { valueDropdown: field.valueDropdown };
		case "CustomFieldArea":
			// Never the record itself: the service refuses its type name.
			return {
				valueArea: valueArea && {
					length: toNumber(valueArea.length),
					width: toNumber(valueArea.width),
				},
			};
		case "CustomFieldLink":
			return { valueLink: valueLink && { text: valueLink.text, url: valueLink.url } };
		default:
			return {};
	}
}

/** The custom fields of a form as a mutation takes them; what nobody may edit is left out. */
export const customFieldEditAttributes = (
	fields: readonly CustomFieldValue[] | null | undefined,
): CustomFieldAttributes[] =>
	(fields ?? [])
		.filter(({ customFieldConfiguration: { readOnly, archived } }) => !readOnly && !archived)
		.map((field) => ({
			customFieldConfigurationId: field.customFieldConfiguration.id,
			...attributesOf(field),
		}));

/** The same for a new record. */
export const customFieldCreateAttributes = customFieldEditAttributes;

export interface CustomFieldBlueprint extends CustomFieldConfiguration {
	__typename?: string;
	name: string;
	unit?: string | null;
	dropdownOptions?: readonly string[] | null;
}

/** A new record's fields, still without values; none while the configurations are on their way. */
export const buildInitialCustomFieldArrayFromDefaults = (
	configurations: readonly CustomFieldBlueprint[] | null | undefined,
): CustomFieldValue[] =>
	withFirstOptions(
		configurations?.map((configuration) => ({
			__typename: configuration.__typename?.replace("CustomFieldConfiguration", "CustomField"),
			label: configuration.name,
			unit: configuration.unit,
			dropdownOptions: configuration.dropdownOptions,
			customFieldConfiguration: configuration,
		})),
	);
