import { TZDate } from "@date-fns/tz";
import { addDays, isEqual, isValid } from "date-fns";
import { calculateNewTimes } from "@/components/InputDateTime";
import type { FormValues } from "./definition";
import { getValueAt, withValue } from "./paths";

/** The paths of a day and a time in the form. Without `date`, a range takes less than a day. */
interface DateTimeFields {
	date?: string;
	time: string;
}

/** The zone doesn't matter for the distance between two local times, but it must have no clock changes. */
const timeZone = "UTC";
/** For times without a day: any day will do. */
const DEFAULT_DAY = "2026-01-15";

/** When the user corrects the start, an end that was given before moves with it, as in the app's own forms. */
export function moveEndWithStart(
	newValues: FormValues,
	previousValues: FormValues,
	startFields: DateTimeFields,
	endFields: DateTimeFields,
): FormValues {
	const hasChanged = (path: string) =>
		getValueAt(newValues, path) !== getValueAt(previousValues, path);
	if (hasChanged(endFields.time) || (endFields.date && hasChanged(endFields.date)))
		return newValues;

	const readDateTime = (values: FormValues, { date, time }: DateTimeFields) => {
		// A field that only `newValues` has was just given for the first time, which is no correction.
		const readField = (path: string) => getValueAt(values, path) ?? getValueAt(newValues, path);
		const day = date ? readField(date) : undefined;
		return new TZDate(`${day ?? DEFAULT_DAY}T${readField(time) ?? "00:00"}Z`, timeZone);
	};
	const previousStartTime = readDateTime(previousValues, startFields);
	const startTime = readDateTime(newValues, startFields);
	const currentEnd = readDateTime(newValues, endFields);
	if (![previousStartTime, startTime, currentEnd].every(isValid)) return newValues;
	if (isEqual(previousStartTime, startTime)) return newValues;

	// Without a date, an end that is earlier than the start is on the next day.
	const isSameDay = endFields.date || currentEnd > previousStartTime;
	const pickedEnd = isSameDay ? currentEnd : addDays(currentEnd, 1);
	const { endTime } = calculateNewTimes({
		dateReference: startTime,
		startTime,
		endTime: pickedEnd,
		pickedEnd,
		previousStartTime,
		timeZone,
	});
	const movedEnd = new Date(+(endTime ?? currentEnd));
	const [day, time] = movedEnd.toISOString().split("T");

	let movedValues = newValues;
	if (endFields.date && getValueAt(newValues, endFields.date))
		movedValues = withValue(movedValues, endFields.date, day);
	if (getValueAt(newValues, endFields.time))
		movedValues = withValue(movedValues, endFields.time, time?.slice(0, 5));
	return movedValues;
}
