import { useIntl } from "react-intl";
import { useRunningTimers } from "@/features/Timesheet";
import { useFormattedTime } from "@/hooks/useAccountFormats";
import { messages } from "./messages";

/** The timer that runs on in this business: the phone neither shows nor stops it from another one. */
export function useDescribeRunningTimer() {
	const { formatMessage } = useIntl();
	const formatTime = useFormattedTime();
	const { timesheetEntries } = useRunningTimers();
	return (): string | undefined => {
		const runningEntry = timesheetEntries?.find(({ ticking }) => ticking);
		if (!runningEntry) return undefined;
		const clientName = runningEntry.visit?.client?.name;
		const time = formatTime(new Date(runningEntry.startAt));
		if (!clientName) return formatMessage(messages.clockRunsOn, { time });
		return formatMessage(messages.visitRunsOn, { name: clientName, time });
	};
}
