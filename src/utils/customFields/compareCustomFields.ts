import isEqual from "fast-deep-equal";
import type { CustomFieldValue } from "./types";

type Fields = readonly CustomFieldValue[] | null | undefined;

const getId = (field: CustomFieldValue) => field.customFieldConfiguration.id;
const findField = (fields: Fields, id: string) => fields?.find((field) => getId(field) === id);

/** A missing value equals an empty one. Of a link, only the address counts. */
const getComparableValues = (field: CustomFieldValue | undefined) =>
	field && [
		field.valueText || "",
		field.valueNumeric ?? "",
		Boolean(field.valueTrueFalse),
		field.valueDropdown || "",
		field.valueArea?.length ?? "",
		field.valueArea?.width ?? "",
		field.valueLink?.url || "",
	];

const hasSameValue = (one: CustomFieldValue | undefined, other: CustomFieldValue | undefined) =>
	isEqual(getComparableValues(one), getComparableValues(other));

/** What the field's input shows: a dropdown without a valid option shows its first one. */
export function withDisplayedOption(field: CustomFieldValue): CustomFieldValue {
	const options = field.dropdownOptions ?? [];
	const [firstOption] = options;
	const isValid = options.includes(field.valueDropdown ?? "");
	return firstOption === undefined || isValid ? field : { ...field, valueDropdown: firstOption };
}

const haveSameDisplayedValue = (one: CustomFieldValue, other: CustomFieldValue) =>
	hasSameValue(withDisplayedOption(one), withDisplayedOption(other));

type Values = Pick<
	CustomFieldValue,
	"valueText" | "valueNumeric" | "valueTrueFalse" | "valueDropdown" | "valueArea" | "valueLink"
>;

const noValues: Values = {
	valueText: undefined,
	valueNumeric: undefined,
	valueTrueFalse: undefined,
	valueDropdown: undefined,
	valueArea: undefined,
	valueLink: undefined,
};

const getValues = (field: CustomFieldValue): Values => ({
	valueText: field.valueText,
	valueNumeric: field.valueNumeric,
	valueTrueFalse: field.valueTrueFalse,
	valueDropdown: field.valueDropdown,
	valueArea: field.valueArea,
	valueLink: field.valueLink,
});

/** Updates an open form's default values. Fields that the user has changed keep their value, if it is still an option. */
export const updateFieldDefaults = (
	formFields: Fields,
	oldDefaults: Fields,
	newDefaults: Fields,
): CustomFieldValue[] =>
	(newDefaults ?? []).map((newDefault) => {
		const formField = findField(formFields, getId(newDefault));
		if (!formField) return newDefault;
		const oldDefault = findField(oldDefaults, getId(newDefault)) ?? { ...newDefault, ...noValues };
		if (haveSameDisplayedValue(formField, oldDefault)) return newDefault;
		const chosenOption = formField.valueDropdown;
		const isStillOffered = !chosenOption || newDefault.dropdownOptions?.includes(chosenOption);
		return isStillOffered ? { ...newDefault, ...getValues(formField) } : newDefault;
	});

/** The fields that have changed. Only these are sent, since other users may be editing the same record. */
export const changedCustomFields = (fields: Fields, before: Fields): CustomFieldValue[] =>
	(fields ?? []).filter((field) => !hasSameValue(field, findField(before, getId(field))));

/** Whether an editor shows the same for both lists. */
export function haveSameDisplay(one: Fields, other: Fields): boolean {
	const getDisplayedValues = (fields: Fields) =>
		fields?.map((field) => getComparableValues(withDisplayedOption(field)));
	return isEqual(getDisplayedValues(one), getDisplayedValues(other));
}
