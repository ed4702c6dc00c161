import { useApolloClient } from "@apollo/client/react";
import { pause } from "@/utils/pause";

/** The screens that say whether their record was sent. */
const screens = ["Invoice", "Job", "Quote", "Request"];

/** "Sent" is said all the same when the record can't be had by then. */
const LONGEST_WAIT = 5000;

/**
 * Waits until the screen below a message shows that it went out: beside a draft with a "Send" button nobody
 * believes it, and sends it twice.
 */
export function useNewState(): (recordId: string | undefined) => Promise<void> {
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
