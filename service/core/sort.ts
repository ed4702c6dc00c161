import { notImplemented } from "./errors";
import { definitions } from "./features";
import type { Context, Fields, Row } from "./types";

/** The field for a sort key of the schema: `updatedAt` for `UPDATED_AT`. */
const fieldOf = (key: string) =>
	/^[A-Z0-9_]+$/.test(key)
		? key.toLowerCase().replace(/_(.)/g, (_, letter) => letter.toUpperCase())
		: key;

/** Records without a value come last, or first in a descending order. */
function compareValues(one: unknown, other: unknown): number {
	if (one === other) return 0;
	if (one == null) return 1;
	if (other == null) return -1;
	if (typeof one === "string") return one.localeCompare(String(other));
	return Number(one) - Number(other);
}

/** Sorts by the first of the given keys, records with the same value by the next one, and so on. */
export function sortRecords(records: Row[], sorts: Fields[], context: Context): Row[] {
	const type = records[0]?.__typename;
	if (!type) return records;
	const criteria = sorts.map((sort) => {
		const key = sort.key ?? sort.field;
		const readValue = definitions.sorts()[type]?.[key];
		const field = fieldOf(key);
		if (!readValue && !records.some((record) => field in record))
			throw notImplemented(`sort "${key}" of ${type}`);
		return {
			sign: /^desc/i.test(sort.direction ?? "") ? -1 : 1,
			valueIn: (record: Row) => readValue?.(record, context) ?? record[field],
		};
	});
	return [...records].sort((one, other) => {
		for (const { sign, valueIn } of criteria) {
			const order = sign * compareValues(valueIn(one), valueIn(other));
			if (order) return order;
		}
		return 0;
	});
}
