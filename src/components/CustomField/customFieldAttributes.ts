import type { CustomFieldConfiguration, CustomFieldValue } from "@/utils/customFields";

/** A custom field as the input of a mutation, with the value for its type. */
export interface CustomFieldAttributes {
	customFieldConfigurationId: string;
	valueText?: string | null;
	valueNumeric?: number | null;
	valueTrueFalse?: boolean | null;
	valueDropdown?: string | null;
	valueArea?: { length?: number | null; width?: number | null } | null;
	valueLink?: { text?: string | null; url?: string | null } | null;
}

/** Forms hold some numbers as text. */
const toNumber = (value: unknown): number | null => {
	const text = String(value ?? "").trim();
	return text && Number.isFinite(Number(text)) ? Number(text) : null;
};

/** The value for each type of field. */
const valueReadersByType: Record<
	string,
	(field: CustomFieldValue) => Omit<CustomFieldAttributes, "customFieldConfigurationId">
> = {
	CustomFieldText: ({ valueText }) => ({ valueText }),
	CustomFieldNumeric: ({ valueNumeric }) => ({ valueNumeric: toNumber(valueNumeric) }),
	CustomFieldTrueFalse: ({ valueTrueFalse }) => ({ valueTrueFalse: Boolean(valueTrueFalse) }),
	CustomFieldDropdown: ({ valueDropdown }) => ({ valueDropdown }),
	// Leaves out `__typename`, which the service refuses.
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

/** Fields of types that this app version doesn't know are neither shown nor sent. */
export const isKnownField = ({ __typename = "" }: CustomFieldValue): boolean =>
	__typename in valueReadersByType;

/** Converts a form's custom fields for a mutation, without those that can't be edited. */
export const customFieldEditAttributes = (
	fields: readonly CustomFieldValue[] | null | undefined,
): CustomFieldAttributes[] =>
	(fields ?? [])
		.filter(({ customFieldConfiguration: { readOnly, archived } }) => !readOnly && !archived)
		.filter(isKnownField)
		.map((field) => ({
			customFieldConfigurationId: field.customFieldConfiguration.id,
			...valueReadersByType[field.__typename ?? ""]?.(field),
		}));

/** Converts the custom fields of a new record. */
export const customFieldCreateAttributes = customFieldEditAttributes;

export interface CustomFieldBlueprint extends CustomFieldConfiguration {
	__typename?: string;
	name: string;
	unit?: string | null;
	dropdownOptions?: readonly string[] | null;
}

/** The custom fields of a new record, without values; empty while the configurations are loading. */
export const buildInitialCustomFieldArrayFromDefaults = (
	configurations: readonly CustomFieldBlueprint[] | null | undefined,
): CustomFieldValue[] =>
	(configurations ?? []).map((configuration) => ({
		__typename: configuration.__typename?.replace("CustomFieldConfiguration", "CustomField"),
		label: configuration.name,
		unit: configuration.unit,
		dropdownOptions: configuration.dropdownOptions,
		customFieldConfiguration: configuration,
	}));
