import { TZDate } from "@date-fns/tz";
import { addDays, isEqual, isValid } from "date-fns";
import { calculateNewTimes } from "@/components/InputDateTime";
import type { FormValues } from "./definition";
import { getValueAt, withValue } from "./paths";

/** The fields of a day and a time. Without `date`, a range takes less than a day. */
interface DateTimeFields {
	date?: string;
	time: string;
}

/** The zone doesn't matter for the distance between two local times, but it must have no clock changes. */
const timeZone = "UTC";

/** A corrected start takes an end along that was named before, as in the app's own forms. */
export function moveEndWithStart(
	next: FormValues,
	before: FormValues,
	start: DateTimeFields,
	end: DateTimeFields,
) {
	const isNamed = Object.values(end).some(
		(path) => getValueAt(next, path) !== getValueAt(before, path),
	);
	/** A part that `values` lacks is taken from `next`: the first value isn't a correction. */
	const read = (values: FormValues, { date, time }: DateTimeFields) => {
		const [day, hour] = [date ?? "", time].map(
			(path) => getValueAt(values, path) ?? getValueAt(next, path),
		);
		return new TZDate(`${day ?? "2026-01-15"}T${hour ?? "00:00"}Z`, timeZone);
	};
	const [previousStartTime, startTime, held] = [
		read(before, start),
		read(next, start),
		read(next, end),
	];
	if (
		isNamed ||
		![previousStartTime, startTime, held].every(isValid) ||
		isEqual(previousStartTime, startTime)
	)
		return next;
	const pickedEnd = end.date || held > previousStartTime ? held : addDays(held, 1);
	const { endTime } = calculateNewTimes({
		dateReference: startTime,
		startTime,
		endTime: pickedEnd,
		pickedEnd,
		previousStartTime,
		timeZone,
	});
	const [day, time] = new Date(+(endTime ?? held)).toISOString().split("T");
	const moved: [path: string | undefined, value: string | undefined][] = [
		[end.date, day],
		[end.time, time?.slice(0, 5)],
	];
	return moved.reduce(
		(values, [path, value]) =>
			path && getValueAt(next, path)
				? (withValue(values, path.split("."), value) as FormValues)
				: values,
		next,
	);
}
