import isEqual from "fast-deep-equal";
import type { FieldValues } from "react-hook-form";
import { isGeneratedName } from "../fields";

const EMPTY_VALUES = [undefined, null, "", false, {}, []];
const isEmptyValue = (value: unknown) =>
	EMPTY_VALUES.some((emptyValue) => isEqual(value, emptyValue));

/** Removes empty values, since a cleared field counts as unchanged if it was empty before. */
function withoutEmptyValues(value: unknown): unknown {
	if (Array.isArray(value)) return value.map(withoutEmptyValues);
	if (value === null || typeof value !== "object" || value instanceof Date) return value;
	const entries = Object.entries(value).map(([key, entryValue]) => [
		key,
		withoutEmptyValues(entryValue),
	]);
	return Object.fromEntries(entries.filter(([, entryValue]) => !isEmptyValue(entryValue)));
}

/** A typed amount is a string, but a number in the record. */
const isSameNumber = (one: unknown, other: unknown) =>
	typeof one === "number" && typeof other === "string" && other !== "" && Number(other) === one;

/** Whether both values read the same to the user, such as a cleared field and one that was always empty. */
export function isSameInput(one: unknown, other: unknown): boolean {
	// These settle most fields. The rest is slow for hundreds of line items, and forms compare them while the user types.
	if (isEqual(one, other)) return true;
	if (Array.isArray(one) && Array.isArray(other) && one.length !== other.length) return false;
	if (isSameNumber(one, other) || isSameNumber(other, one)) return true;
	const content = withoutEmptyValues(one);
	const otherContent = withoutEmptyValues(other);
	if (isEqual(content, otherContent)) return true;
	return isEmptyValue(content) && isEmptyValue(otherContent);
}

/** Groups of field names that only make sense together. */
export type FieldGroups = readonly (readonly string[])[] | undefined;

/** The fields that no longer show their initial value, together with the rest of their group. */
export function getChangesSince<Values extends FieldValues>(
	initialValues: Partial<Values>,
	values: Values,
	fieldGroups: FieldGroups = [],
): Partial<Values> {
	const changedNames = Object.keys(values).filter(
		(name) => !isGeneratedName(name) && !isSameInput(values[name], initialValues[name]),
	);
	const namesOfChangedGroups = fieldGroups
		.filter((names) => names.some((name) => changedNames.includes(name)))
		.flat();
	const names = new Set([...changedNames, ...namesOfChangedGroups]);
	return Object.fromEntries([...names].map((name) => [name, values[name]])) as Partial<Values>;
}
