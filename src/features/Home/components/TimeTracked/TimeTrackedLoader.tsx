import { endOfWeek, startOfWeek } from "date-fns";
import { useStartsOnMonday } from "@/components/CalendarDatePicker";
import { usePrimaryTabsNavigation } from "@/hooks/usePrimaryTabsNavigation";
import { INTERACTED_WITH_DATA_VISUALIZATION, recordEvent } from "@/utils/analytics";
import { useToday } from "@/utils/appState";
import { useHomeRefetch } from "../../context";
import { TimeTracked } from "./TimeTracked";
import { useGetTimeTrackedData } from "./useGetTimeTrackedData";

/** The signed-in person's hours of this week. */
export function TimeTrackedLoader() {
	const weekStartsOn = useStartsOnMonday() ? 1 : 0;
	const today = useToday();
	const week = {
		after: startOfWeek(today, { weekStartsOn }).toISOString(),
		before: endOfWeek(today, { weekStartsOn }).toISOString(),
	};
	const { data, refetch } = useGetTimeTrackedData(week);
	useHomeRefetch(refetch);
	const { navigateToTimesheet } = usePrimaryTabsNavigation();
	return (
		<TimeTracked
			week={week}
			totalTimeTracked={data?.reduce((sum, { finalDuration }) => sum + finalDuration, 0)}
			onOpen={() => {
				recordEvent({
					name: INTERACTED_WITH_DATA_VISUALIZATION,
					customAttributes: { source: "Mobile Home", type: "Link" },
					sendToAmplitude: true,
				});
				navigateToTimesheet();
			}}
		/>
	);
}
