import { useFormContext } from "react-hook-form";
import { StyleSheet, View } from "react-native";
import { InputTimeRange, onDay, STEADY_DAY } from "@/components/InputDateTime";
import { RecurrenceOptions } from "@/components/RecurringScheduler";
import { tokens, useTessalineContext } from "@/tessaline";
import { type JobCreateFormState, useWatchJob } from "../../formState";
import { ArrivalWindowPreview, type ArrivalWindowSettings } from "../ArrivalWindowPreview";

export interface ArrivalWindowProps {
	arrivalWindowSettings?: ArrivalWindowSettings;
	arrivalWindowsEnabled: boolean;
}

/** From when to when each visit takes, and when its client may expect the crew. */
export function InputTimeRangeController({
	arrivalWindowSettings,
	arrivalWindowsEnabled,
}: ArrivalWindowProps) {
	const { setValue } = useFormContext<JobCreateFormState>();
	const [time, startDates, option] = useWatchJob({
		name: ["time", "startDates", "recurrenceOption"],
	});
	const { startTime, endTime } = time;
	const { timeZone } = useTessalineContext();
	return (
		<>
			<InputTimeRange
				// The visits may be on many days, and each works the hours out anew.
				dateReference={STEADY_DAY}
				shownDay={startDates[0]}
				startTime={startTime}
				endTime={endTime}
				disabled={option === RecurrenceOptions.AsNeeded}
				handleTimeChange={(times) => setValue("time", times, { shouldDirty: true })}
			/>
			{arrivalWindowsEnabled && arrivalWindowSettings && startTime ? (
				<View style={styles.row}>
					<ArrivalWindowPreview
						startTime={onDay(startDates[0] ?? STEADY_DAY, startTime, timeZone)}
						arrivalWindowSettings={arrivalWindowSettings}
					/>
				</View>
			) : null}
		</>
	);
}

/** A row reaches from edge to edge, the fields around it don't. */
const styles = StyleSheet.create({ row: { marginHorizontal: -tokens["space-base"] } });
