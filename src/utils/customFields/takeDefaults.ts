import isEqual from "fast-deep-equal";
import type { CustomFieldValue } from "./types";

type Fields = readonly CustomFieldValue[] | null | undefined;

const idOf = (field: CustomFieldValue) => field.customFieldConfiguration.id;
const find = (fields: Fields, id: string) => fields?.find((field) => idOf(field) === id);

/** What the field's input shows: its first option for an untouched dropdown, an empty string for a missing value. */
function shownValue(field: CustomFieldValue | undefined) {
	if (!field) return undefined;
	const { valueArea, valueLink, valueDropdown, dropdownOptions } = field;
	const options = dropdownOptions ?? [];
	return [
		field.valueText || "",
		field.valueNumeric ?? "",
		Boolean(field.valueTrueFalse),
		valueDropdown && options.includes(valueDropdown) ? valueDropdown : options[0],
		valueArea?.length ?? "",
		valueArea?.width ?? "",
		valueLink?.url || "",
	];
}

const valuesOf = ({
	valueText,
	valueNumeric,
	valueTrueFalse,
	valueDropdown,
	valueArea,
	valueLink,
}: CustomFieldValue) => ({
	valueText,
	valueNumeric,
	valueTrueFalse,
	valueDropdown,
	valueArea,
	valueLink,
});

/** Updates an open form's default values. Fields that the user has changed since `before` keep their value. */
export function takeDefaults(held: Fields, before: Fields, next: Fields): CustomFieldValue[] {
	const taken = (next ?? []).map((field) => {
		const own = find(held, idOf(field));
		const first = find(before, idOf(field)) ?? { ...field, ...valuesOf({} as CustomFieldValue) };
		return own && !isEqual(shownValue(own), shownValue(first))
			? { ...field, ...valuesOf(own) }
			: field;
	});
	// The chosen option may no longer exist.
	return withFirstOptions(taken);
}

/** The fields that have changed. Only these are sent, since other users may be editing the same record. */
export const changedCustomFields = (fields: Fields, before: Fields): CustomFieldValue[] =>
	(fields ?? []).filter(
		(field) => !isEqual(shownValue(field), shownValue(find(before, idOf(field)))),
	);

/** Sets empty dropdowns to their first option, as the editor does. Without this, the form would count as changed. */
export const withFirstOptions = <Field extends CustomFieldValue>(
	fields: readonly Field[] | null | undefined,
): Field[] =>
	(fields ?? []).map((field) => {
		const [first] = field.dropdownOptions ?? [];
		const isKnown = field.dropdownOptions?.includes(field.valueDropdown ?? "");
		return first === undefined || isKnown ? field : { ...field, valueDropdown: first };
	});
