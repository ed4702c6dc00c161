import { notImplemented } from "./errors";
import { definitions } from "./features";
import type { Context, Fields, Row } from "./types";

/**
 * The field that a filter compares. Its name may be in the plural, since a filter takes several values: `types` compares
 * `type`, and `clientIds` compares `clientId`.
 */
function fieldOf(record: Row, filter: string): string | undefined {
	const names = [filter, filter.replace(/s$/, ""), filter.replace(/Ids$/, "Id")];
	return names.find((name) => name in record);
}

function isWithin(value: string | number | null | undefined, range: Fields): boolean {
	if (value == null) return false;
	return Object.entries(range).every(([name, limit]) => {
		if (limit == null) return true;
		switch (name) {
			case "after":
			case "gt":
				return value > limit;
			case "before":
			case "lt":
				return value < limit;
			case "from":
			case "startAt":
			case "min":
			case "gte":
				return value >= limit;
			case "to":
			case "endAt":
			case "max":
			case "lte":
				return value <= limit;
			default:
				throw notImplemented(`range by "${name}"`);
		}
	});
}

function passesFilter(record: Row, filter: string, value: unknown, context: Context): boolean {
	const passes = definitions.filters()[record.__typename]?.[filter];
	if (passes) return passes(record, value, context);
	if (filter === "ids") return (value as string[]).includes(record.id);
	const field = fieldOf(record, filter);
	if (!field) return false;
	const isRange = value !== null && typeof value === "object" && !Array.isArray(value);
	if (isRange) return isWithin(record[field], value);
	const acceptedValues = [value].flat();
	return [record[field]].flat().some((one) => acceptedValues.includes(one));
}

/** The records that pass all filters. A filter whose value is null is ignored. */
export function filterRecords(records: Row[], filters: Fields, context: Context): Row[] {
	const type = records[0]?.__typename;
	if (!type) return records;
	let matches = records;
	for (const [filter, value] of Object.entries(filters)) {
		if (value == null) continue;
		const isImplemented =
			filter === "ids" ||
			definitions.filters()[type]?.[filter] ||
			records.some((record) => fieldOf(record, filter));
		if (!isImplemented) throw notImplemented(`filter "${filter}" of ${type}`);
		matches = matches.filter((record) => passesFilter(record, filter, value, context));
	}
	return matches;
}
