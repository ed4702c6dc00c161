import { useFormContext } from "react-hook-form";
import { StyleSheet, View } from "react-native";
import {
	DAY_WITHOUT_CLOCK_CHANGE,
	InputTimeRange,
	sameTimeOnDay,
} from "@/components/InputDateTime";
import { RecurrenceOptions } from "@/components/RecurringScheduler";
import { tokens, useTessalineContext } from "@/tessaline";
import {
	getRecurrence,
	getVisitTimes,
	type JobCreateFormState,
	useWatchJob,
} from "../../formState";
import { ArrivalWindowPreview, type ArrivalWindowSettings } from "../ArrivalWindowPreview";

export interface ArrivalWindowProps {
	arrivalWindowSettings?: ArrivalWindowSettings;
	arrivalWindowsEnabled: boolean;
}

/** The start and end time of each visit, and the client's arrival window. */
export function InputTimeRangeController({
	arrivalWindowSettings,
	arrivalWindowsEnabled,
}: ArrivalWindowProps) {
	const { setValue } = useFormContext<JobCreateFormState>();
	const [time, startDates, recurrenceOption] = useWatchJob({
		name: ["time", "startDates", "recurrenceOption"],
	});
	const { timeZone } = useTessalineContext();
	const recurrence = getRecurrence({ startDates, recurrenceOption });
	const visitTimes = getVisitTimes({ time, startDates, recurrenceOption });
	const { startTime } = visitTimes;
	const firstDay = startDates[0];
	return (
		<>
			<InputTimeRange
				// A fixed day: there may be several visits, and each applies the times to its own day.
				dateReference={DAY_WITHOUT_CLOCK_CHANGE}
				shownDay={firstDay}
				{...visitTimes}
				disabled={recurrence === RecurrenceOptions.AsNeeded}
				handleTimeChange={(times) => setValue("time", times, { shouldDirty: true })}
			/>
			{arrivalWindowsEnabled && arrivalWindowSettings && startTime ? (
				<View style={styles.arrivalWindow}>
					<ArrivalWindowPreview
						startTime={sameTimeOnDay(firstDay ?? DAY_WITHOUT_CLOCK_CHANGE, startTime, timeZone)}
						arrivalWindowSettings={arrivalWindowSettings}
					/>
				</View>
			) : null}
		</>
	);
}

/** Rows reach from edge to edge, unlike the fields around them. */
const styles = StyleSheet.create({ arrivalWindow: { marginHorizontal: -tokens["space-base"] } });
