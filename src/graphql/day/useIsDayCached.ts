import { useObservedValue } from "@/utils/useObservedValue";
import { dayQueries, dayQueryLoaded } from "./dayQueries";

/** Whether the cache has the schedule of the business's day that starts at this time. */
export const useIsDayCached = (startAt: string): boolean =>
	useObservedValue(dayQueryLoaded, () =>
		[...dayQueries.values()].some(({ variables }) => variables.startAt === startAt),
	);
