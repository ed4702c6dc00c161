import type { CustomFieldConfiguration, CustomFieldValue } from "@/utils/customFields";
import { withFirstOptions } from "@/utils/customFields";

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

/** Its value, by the kind of field. */
const attributesOf: Record<
	string,
	(field: CustomFieldValue) => Omit<CustomFieldAttributes, "customFieldConfigurationId">
> = {
	CustomFieldText: ({ valueText }) => ({ valueText }),
	CustomFieldNumeric: ({ valueNumeric }) => ({ valueNumeric: toNumber(valueNumeric) }),
	CustomFieldTrueFalse: ({ valueTrueFalse }) => ({ valueTrueFalse: Boolean(valueTrueFalse) }),
	CustomFieldDropdown: ({ valueDropdown }) => ({ valueDropdown }),
	// Never the record itself: the service refuses its type name.
	CustomFieldArea: ({ valueArea }) => ({
		valueArea: valueArea && {
			length: toNumber(valueArea.length),
			width: toNumber(valueArea.width),
		},
	}),
	CustomFieldLink: ({ valueLink }) => ({
		valueLink: valueLink && { text: valueLink.text, url: valueLink.url },
	}),
};

/** Of a kind that is newer than the app nobody here knows the value: it is neither shown nor sent. */
export const isKnownField = ({ __typename = "" }: CustomFieldValue): boolean =>
	__typename in attributesOf;

/** The custom fields of a form as a mutation takes them; what nobody may edit is left out. */
export const customFieldEditAttributes = (
	fields: readonly CustomFieldValue[] | null | undefined,
): CustomFieldAttributes[] =>
	(fields ?? [])
		.filter(({ customFieldConfiguration: { readOnly, archived } }) => !readOnly && !archived)
		.filter(isKnownField)
		.map((field) => ({
			customFieldConfigurationId: field.customFieldConfiguration.id,
			...attributesOf[field.__typename ?? ""]?.(field),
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
