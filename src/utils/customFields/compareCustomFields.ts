import isEqual from "fast-deep-equal";
import type { CustomFieldValue } from "./types";

type Fields = readonly CustomFieldValue[] | null | undefined;

const idOf = (field: CustomFieldValue) => field.customFieldConfiguration.id;
const find = (fields: Fields, id: string) => fields?.find((field) => idOf(field) === id);

/** The field's value, with an empty string for a missing one. */
const essenceOf = (field: CustomFieldValue | undefined) =>
	field && [
		field.valueText || "",
		field.valueNumeric ?? "",
		Boolean(field.valueTrueFalse),
		field.valueDropdown || "",
		field.valueArea?.length ?? "",
		field.valueArea?.width ?? "",
		field.valueLink?.url || "",
	];

const isSame = (one: CustomFieldValue | undefined, other: CustomFieldValue | undefined) =>
	isEqual(essenceOf(one), essenceOf(other));

/** What the field's input shows: a dropdown without a valid option shows its first one. */
export function withDisplayedOption(field: CustomFieldValue): CustomFieldValue {
	const [first] = field.dropdownOptions ?? [];
	const isKnown = field.dropdownOptions?.includes(field.valueDropdown ?? "");
	return first === undefined || isKnown ? field : { ...field, valueDropdown: first };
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

/** Whether the dropdown still has the chosen option. */
const isOffered = ({ valueDropdown }: CustomFieldValue, { dropdownOptions }: CustomFieldValue) =>
	!valueDropdown || Boolean(dropdownOptions?.includes(valueDropdown));

/** Updates an open form's default values. Fields that the user has changed since `before` keep their value. */
export const updateFieldDefaults = (
	held: Fields,
	before: Fields,
	next: Fields,
): CustomFieldValue[] =>
	(next ?? []).map((field) => {
		const own = find(held, idOf(field));
		const first = find(before, idOf(field)) ?? { ...field, ...valuesOf({} as CustomFieldValue) };
		const isChanged = own && !isSame(withDisplayedOption(own), withDisplayedOption(first));
		return isChanged && isOffered(own, field) ? { ...field, ...valuesOf(own) } : field;
	});

/** The fields that have changed. Only these are sent, since other users may be editing the same record. */
export const changedCustomFields = (fields: Fields, before: Fields): CustomFieldValue[] =>
	(fields ?? []).filter((field) => !isSame(field, find(before, idOf(field))));

/** Whether an editor shows the same for both lists. */
export const haveSameDisplay = (fields: Fields, others: Fields): boolean =>
	isEqual(
		fields?.map(withDisplayedOption).map(essenceOf),
		others?.map(withDisplayedOption).map(essenceOf),
	);
