/*
 * Shows the time of a visit or similar as one row with a calendar icon. The text comes from
 * `useScheduleText` and is normally the row's title. If the row is editable and has a recurrence,
 * the title gives way to two titled details: the time and how it repeats.
 */
import { useIntl } from "react-intl";
import { TitledDetail } from "@/components/TitledDetail";
import { ActionItem, Content } from "@/tessaline";
import type { Schedule } from "./getScheduleDisplayString";
import { messages } from "./messages";
import { useScheduleText } from "./useScheduleText";

interface ScheduleSectionProps extends Schedule {
	/**
	 * True by default: the row then can't be pressed, and the recurrence is left out even if it is
	 * passed.
	 */
	hideEditButton?: boolean;
	/** The recurrence in words, for users who may change it. */
	recurrenceSchedule?: { friendly: string } | null;
	onPressEdit?: () => void;
}

/** The row that says when something takes place. */
export function ScheduleSection({
	hideEditButton = true,
	startAt,
	endAt,
	allDay,
	recurrenceSchedule,
	onPressEdit,
}: ScheduleSectionProps) {
	const { formatMessage } = useIntl();
	const text = useScheduleText({ startAt, endAt, allDay }, formatMessage(messages.unscheduled));
	// False, null, undefined and an empty text all lead to the plain row with a title.
	const repeats = !hideEditButton && recurrenceSchedule?.friendly;
	return (
		<ActionItem
			icon="calendar"
			title={repeats ? undefined : text}
			onPress={hideEditButton ? undefined : onPressEdit}
		>
			{repeats ? (
				<Content spacing="none" childSpacing="small">
					<TitledDetail title={formatMessage(messages.scheduleSummary)} displayText={text} />
					<TitledDetail title={formatMessage(messages.scheduleRepeats)} displayText={repeats} />
				</Content>
			) : null}
		</ActionItem>
	);
}
