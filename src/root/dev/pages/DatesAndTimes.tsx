/*
 * Tries out the fields for a day with a time range and for a single time on local state. The range
 * is printed as ISO strings in UTC, so the date shown can differ from the local one, and a dash
 * stands for a value not chosen yet.
 */
import { useState } from "react";
import { InputDateTime, InputDateTimeRange, type TimeRange } from "@/components/InputDateTime";
import { Content, Heading, Text } from "@/tessaline";

/** The fields for days and times, until a form has them. */
function DatesAndTimes() {
	const [day, setDay] = useState<Date>();
	const [times, setTimes] = useState<TimeRange>({});
	const [time, setTime] = useState<Date>();
	return (
		<Content>
			<Heading>A visit</Heading>
			<InputDateTimeRange
				startDate={day}
				handleStartDateChange={setDay}
				{...times}
				handleTimeChange={setTimes}
			/>
			<Text level="textSupporting">
				{[day, times.startTime, times.endTime].map((date) => date?.toISOString() ?? "–").join("\n")}
			</Text>
			<Heading>A time</Heading>
			<InputDateTime variant="time" value={time} onChange={setTime} clearable="always" />
		</Content>
	);
}

export default DatesAndTimes;
