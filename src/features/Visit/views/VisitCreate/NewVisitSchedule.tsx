import { useFormContext, useWatch } from "react-hook-form";
import {
	type ChosenSchedule,
	changesForNewDay,
	InputDateTimeRange,
	withLocalStartDate,
} from "@/components/InputDateTime";
import { Content } from "@/tessaline";
import { ArrivalWindowPreview } from "../VisitEditSchedule/components/VisitArrivalWindow";
import type { VisitCreateValues } from "./VisitCreate";

export interface NewVisitScheduleProps {
	/** The job's arrival window. */
	arrivalWindow?: { duration: number; centeredOnStartTime: boolean } | null;
	arrivalWindowsEnabled: boolean;
}

/** The day, the times and the client's arrival window. */
export function NewVisitSchedule({ arrivalWindow, arrivalWindowsEnabled }: NewVisitScheduleProps) {
	const { getValues, setValue } = useFormContext<VisitCreateValues>();
	const schedule = useWatch<VisitCreateValues, "schedule">({ name: "schedule" }) ?? {};
	const { startDate, startTime, endTime, pickedEnd } = withLocalStartDate<ChosenSchedule>(schedule);
	const changeSchedule = (changes: ChosenSchedule) =>
		setValue("schedule", { ...getValues("schedule"), ...changes }, { shouldDirty: true });
	const isArrivalWindowVisible = arrivalWindowsEnabled && Boolean(startDate);
	return (
		<Content childSpacing="small">
			<InputDateTimeRange
				startDate={startDate}
				handleStartDateChange={(day) => changeSchedule(changesForNewDay(day))}
				startTime={startTime}
				endTime={endTime}
				pickedEnd={pickedEnd}
				handleTimeChange={changeSchedule}
			/>
			{isArrivalWindowVisible && startTime && arrivalWindow?.duration ? (
				<ArrivalWindowPreview
					startAt={startTime}
					duration={arrivalWindow.duration}
					centered={arrivalWindow.centeredOnStartTime}
				/>
			) : null}
		</Content>
	);
}
