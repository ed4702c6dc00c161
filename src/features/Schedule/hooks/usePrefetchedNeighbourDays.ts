import { useApolloClient } from "@apollo/client/react";
import { addDays } from "date-fns";
import { useCallback, useEffect } from "react";
import { SCHEDULED_ITEMS_QUERY } from "@/graphql/documents";
import { useAccountContext } from "@/providers/Account";
import { accountDay } from "@/utils/format";
import type { useScheduledItemsVariables } from "./useScheduledItemsQuery";

/** Once a day is loaded, the days beside it are prefetched: a swipe shows them at once. */
export function usePrefetchedNeighbourDays(
	date: Date,
	isDayLoaded: boolean,
	getVariables: ReturnType<typeof useScheduledItemsVariables>,
): void {
	const client = useApolloClient();
	const timeZone = useAccountContext().account.timezone.name;
	const fetchDay = useCallback(
		(day: Date) =>
			client
				.query({
					query: SCHEDULED_ITEMS_QUERY,
					variables: getVariables(accountDay(timeZone, day)),
					fetchPolicy: "cache-first",
				})
				// Fetched again when the user goes there.
				.catch(() => undefined),
		[client, timeZone, getVariables],
	);
	useEffect(() => {
		if (!isDayLoaded) return;
		void fetchDay(addDays(date, 1));
		void fetchDay(addDays(date, -1));
	}, [date, isDayLoaded, fetchDay]);
}
