import isEqual from "fast-deep-equal";
import type { FieldValues } from "react-hook-form";
import { accountToday } from "@/utils/format";
import { getAccountTimeZone } from "@/utils/permissions";

const today = () => accountToday(getAccountTimeZone());
const isInFuture = (day: Date) => day > today();
const isInPast = (day: Date) => day < today();

/**
 * Initial values that depend on the clock, and that the user has seen and left: an expense's day, and a job's days and
 * time if they are ahead. A draft keeps them, or it would come back with others. A time for today may be over by then.
 */
export function getSeenProposals({ date, startDates = [], time }: FieldValues): FieldValues {
	const proposals: FieldValues = {};
	if (date) proposals.date = date;
	if (startDates.some(isInFuture)) Object.assign(proposals, { startDates, time });
	return proposals;
}

/**
 * Removes proposed days that are over, and on the last day proposed hours that are over, so that new ones are proposed.
 * Hours are over if they begin before those that the form proposes now.
 */
export function dropPastProposals(
	changes: FieldValues,
	valuesBefore: FieldValues,
	{ time: proposedTime }: FieldValues,
): void {
	const { startDates = [], time } = changes;
	if (!startDates.length || startDates.some(isInFuture)) return;
	const dropUnlessEdited = (name: "startDates" | "time") => {
		if (!isEqual(changes[name], valuesBefore[name])) return;
		delete changes[name];
		delete valuesBefore[name];
	};
	if (startDates.every(isInPast)) dropUnlessEdited("startDates");
	else if (time?.startTime < proposedTime?.startTime) dropUnlessEdited("time");
}
