import { useApolloClient } from "@apollo/client/react";
import { pause } from "@/utils/pause";

/** The queries of the screens that show whether their record was sent. */
const QUERIES_WITH_SENT_STATUS = ["Invoice", "Job", "Quote", "Request"];

/** After this time, "Sent" is shown even if the record couldn't be refetched. */
const REFETCH_TIMEOUT_MS = 5000;

/** Waits until the screen below shows that the message was sent, or users would send it again. */
export function useWaitUntilMarkedSent(): (recordId: string | undefined) => Promise<void> {
	const client = useApolloClient();
	return async (recordId) => {
		const visibleQueries = [...client.getObservableQueries("active")].filter(
			({ queryName, variables }) =>
				QUERIES_WITH_SENT_STATUS.includes(queryName ?? "") &&
				Object.values(variables ?? {}).includes(recordId),
		);
		const refetches = visibleQueries.map((query) => query.refetch());
		await Promise.race([Promise.allSettled(refetches), pause(REFETCH_TIMEOUT_MS)]);
	};
}
