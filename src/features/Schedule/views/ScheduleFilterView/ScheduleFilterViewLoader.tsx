import { useIntl } from "react-intl";
import { ErrorBanner } from "@/components/LoadAndError";
import { useModalTitle } from "@/components/NavigationHeader";
import { useInitializeScheduleStore } from "@/providers/ScheduleStore";
import { messages } from "./messages";
import { ScheduleFilterView } from "./ScheduleFilterView";
import { useScheduleFilterView } from "./useScheduleFilterView";

/** The schedule's view and members. Nothing changes before "Apply". */
export function ScheduleFilterViewLoader() {
	useInitializeScheduleStore();
	useModalTitle(useIntl().formatMessage(messages.scheduleViewOptions));
	const { error, onRetry, ...view } = useScheduleFilterView();
	return (
		<>
			<ErrorBanner error={error} onRetry={onRetry} />
			<ScheduleFilterView {...view} />
		</>
	);
}
