import { useApolloClient } from "@apollo/client/react";
import { pause } from "@/utils/pause";

/** The queries of the screens that show whether their record was sent. */
const screens = ["Invoice", "Job", "Quote", "Request"];

/** After this time, "Sent" is shown even if the record couldn't be refetched. In milliseconds. */
const LONGEST_WAIT = 5000;

/** Waits until the screen below shows that the message was sent, or users would send it again. */
export function useWaitUntilShown(): (recordId: string | undefined) => Promise<void> {
	const client = useApolloClient();
	return async (recordId) => {
		const shown = [...client.getObservableQueries("active")].filter(
			({ queryName, variables }) =>
				screens.includes(queryName ?? "") && Object.values(variables ?? {}).includes(recordId),
		);
		const answers = shown.map((query) => query.refetch());
		await Promise.race([Promise.allSettled(answers), pause(LONGEST_WAIT)]);
	};
}
