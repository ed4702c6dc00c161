import { format, isValid, parse } from "date-fns";

export const DATE_FORMAT = "yyyy-MM-dd";

/** Parses a date. Returns undefined for any other text, such as the 30th of February. */
export function parseDay(text: string): Date | undefined {
	const date = parse(text, DATE_FORMAT, new Date());
	return isValid(date) && format(date, DATE_FORMAT) === text ? date : undefined;
}
