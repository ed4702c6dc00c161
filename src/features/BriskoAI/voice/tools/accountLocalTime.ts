import { format, isValid, parseISO } from "date-fns";
import { toOutgoingDate, toPresentableDate } from "@/utils/format";

const INSTANT = /\d{4}-\d{2}-\d{2}T\d{2}:\d{2}:\d{2}(?:\.\d+)?Z/g;

/** Converts an instant to the business's local time, without a zone, since the model reads out what it is given. */
export const toAccountLocalTime = (timeZone: string, instant: string): string =>
	format(toPresentableDate(timeZone)(instant), "yyyy-MM-dd'T'HH:mm:ss");

/** Converts a local time from the model to an instant. A zone that the model adds is ignored. */
export function fromAccountLocalTime(timeZone: string, text: string): string {
	const date = parseISO(text.replace(/(T[\d:.]+)(?:Z|[+-][\d:]+)$/, "$1"));
	if (!isValid(date)) throw new Error(`${text} is no date and time such as 2025-01-15T14:30:00`);
	return toOutgoingDate(timeZone)(date).toISOString();
}

/** A copy of a record with all instants in the business's local time. */
export const convertTimestampsToAccountTimeZone = <Value extends object>(
	value: Value,
	timeZone: string,
): Value =>
	JSON.parse(
		JSON.stringify(value).replace(INSTANT, (instant) => toAccountLocalTime(timeZone, instant)),
	);
