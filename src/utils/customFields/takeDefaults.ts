import isEqual from "fast-deep-equal";
import type { CustomFieldValue } from "./types";

type Fields = readonly CustomFieldValue[] | null | undefined;

const idOf = (field: CustomFieldValue) => field.customFieldConfiguration.id;
const find = (fields: Fields, id: string) => fields?.find((field) => idOf(field) === id);

/** What the field's input shows: an untouched dropdown its first option, nothing as nothing. */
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

/**
 * Default values that the service has sent, for a form that is open already: what somebody has changed
 * since the ones `before` stays.
 */
export function takeDefaults(held: Fields, before: Fields, next: Fields): CustomFieldValue[] {
	const taken = (next ?? []).map((field) => {
		const own = find(held, idOf(field));
		const first = find(before, idOf(field)) ?? { ...field, ...valuesOf({} as CustomFieldValue) };
		return own && !isEqual(shownValue(own), shownValue(first))
			? { ...field, ...valuesOf(own) }
			: field;
	});
	// A choice may have been taken off its list since it was made.
	return withFirstOptions(taken);
}

/** The fields that show something else than before: only these are sent of a record that others work on too. */
export const changedCustomFields = (fields: Fields, before: Fields): CustomFieldValue[] =>
	(fields ?? []).filter(
		(field) => !isEqual(shownValue(field), shownValue(find(before, idOf(field)))),
	);

/** As the editor shows them: it gives an empty dropdown its first option, which is no change of the form. */
export const withFirstOptions = <Field extends CustomFieldValue>(
	fields: readonly Field[] | null | undefined,
): Field[] =>
	(fields ?? []).map((field) => {
		const [first] = field.dropdownOptions ?? [];
		const isKnown = field.dropdownOptions?.includes(field.valueDropdown ?? "");
		return first === undefined || isKnown ? field : { ...field, valueDropdown: first };
	});
