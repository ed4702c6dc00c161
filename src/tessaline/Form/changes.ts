import isEqual from "fast-deep-equal";
import type { FieldValues } from "react-hook-form";
import { isUnnamed } from "../fields";

const NOTHING = [undefined, null, "", false, {}, []];
const isNothing = (value: unknown) => NOTHING.some((nothing) => isEqual(value, nothing));

/** Removes empty values, since a cleared field counts as unchanged if it was empty before. */
function withoutNothing(value: unknown): unknown {
	if (Array.isArray(value)) return value.map(withoutNothing);
	if (value === null || typeof value !== "object" || value instanceof Date) return value;
	const held = Object.entries(value).map(([key, part]) => [key, withoutNothing(part)]);
	return Object.fromEntries(held.filter(([, part]) => !isNothing(part)));
}

/** A typed amount is a string, but a number in the record. */
const isSameNumber = (one: unknown, other: unknown) =>
	typeof one === "number" && typeof other === "string" && other !== "" && Number(other) === one;

export function readsTheSame(one: unknown, other: unknown): boolean {
	// These settle most fields. The rest is slow for hundreds of line items, and forms compare them while the user types.
	if (isEqual(one, other)) return true;
	if (Array.isArray(one) && Array.isArray(other) && one.length !== other.length) return false;
	if (isSameNumber(one, other) || isSameNumber(other, one)) return true;
	const [held, before] = [withoutNothing(one), withoutNothing(other)];
	return isEqual(held, before) || (isNothing(held) && isNothing(before));
}

/** Groups of field names that only make sense together. */
export type Together = readonly (readonly string[])[] | undefined;

/** The fields that no longer show their initial value, together with the rest of their group. */
export function changesSince<Values extends FieldValues>(
	before: Partial<Values>,
	values: Values,
	together: Together = [],
): Partial<Values> {
	const changed = Object.keys(values).filter(
		(name) => !isUnnamed(name) && !readsTheSame(values[name], before[name]),
	);
	const whole = together.filter((names) => names.some((name) => changed.includes(name))).flat();
	return Object.fromEntries(
		[...new Set([...changed, ...whole])].map((name) => [name, values[name]]),
	) as Partial<Values>;
}
