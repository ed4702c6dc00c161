import { endOfWeek, startOfWeek } from "date-fns";
import { useStartsOnMonday } from "@/components/CalendarDatePicker";
import { usePrimaryTabsNavigation } from "@/hooks/usePrimaryTabsNavigation";
import { useAccountContext, useToday } from "@/providers/Account";
import { INTERACTED_WITH_DATA_VISUALIZATION, recordEvent } from "@/utils/analytics";
import { accountDay } from "@/utils/format";
import { useHomeRefetch } from "../../context";
import { TimeTracked } from "./TimeTracked";
import { useGetTimeTrackedData } from "./useGetTimeTrackedData";

/** The signed-in person's hours of this week. */
export function TimeTrackedLoader() {
	const weekStartsOn = useStartsOnMonday() ? 1 : 0;
	const today = useToday();
	const [start, end] = [startOfWeek(today, { weekStartsOn }), endOfWeek(today, { weekStartsOn })];
	const timeZone = useAccountContext().account.timezone.name;
	const { data, refetch } = useGetTimeTrackedData({
		after: accountDay(timeZone, start).startAt.toISOString(),
		before: accountDay(timeZone, end).endAt.toISOString(),
	});
	useHomeRefetch(refetch);
	const { navigateToTimesheet } = usePrimaryTabsNavigation();
	return (
		<TimeTracked
			week={{ after: start.toISOString(), before: end.toISOString() }}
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
