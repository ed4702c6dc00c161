import { endOfWeek, startOfWeek } from "date-fns";
import { useEffect } from "react";
import { useStartsOnMonday } from "@/components/CalendarDatePicker";
import { TIMER_MUTATION_SERIALIZATION_KEY, useIsWriteWaiting } from "@/graphql/offline";
import { usePrimaryTabsNavigation } from "@/hooks/usePrimaryTabsNavigation";
import { useAccountContext, useToday } from "@/providers/Account";
import { INTERACTED_WITH_DATA_VISUALIZATION, recordEvent } from "@/utils/analytics";
import { accountDay } from "@/utils/format";
import { useLatest } from "@/utils/useLatest";
import { useHomeRefetch } from "../../context";
import { TimeTracked } from "./TimeTracked";
import { useGetTimeTrackedData } from "./useGetTimeTrackedData";

/** The signed-in user's hours this week. */
export function TimeTrackedLoader() {
	const startsOnMonday = useStartsOnMonday();
	const weekStartsOn = startsOnMonday ? 1 : 0;
	const today = useToday();
	const weekStart = startOfWeek(today, { weekStartsOn });
	const weekEnd = endOfWeek(today, { weekStartsOn });
	const timeZone = useAccountContext().account.timezone.name;
	const { data, error, refetch } = useGetTimeTrackedData({
		after: accountDay(timeZone, weekStart).startAt.toISOString(),
		before: accountDay(timeZone, weekEnd).endAt.toISOString(),
	});
	useHomeRefetch(refetch);
	const isTimerWriteWaiting = useIsWriteWaiting(TIMER_MUTATION_SERIALIZATION_KEY);
	const latestRefetchRef = useLatest(refetch);
	// Refetches once queued time entries have been sent.
	useEffect(() => {
		if (!isTimerWriteWaiting) latestRefetchRef.current().catch(() => undefined);
	}, [isTimerWriteWaiting]);
	const { navigateToTimesheet } = usePrimaryTabsNavigation();
	if (error && !data) return null;
	return (
		<TimeTracked
			week={{ after: weekStart.toISOString(), before: weekEnd.toISOString() }}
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
