import type { ObservableQuery } from "@apollo/client";
import type { HookWrappers } from "@apollo/client/react/internal";
import { isOutage } from "./isOutage";
import { useRecovery } from "./useRecovery";

type Refetch = () => Promise<unknown>;

/** How to ask again what ended in an error. */
const retries = new WeakMap<object, Refetch>();

/** For a failure that no `useQuery` tells of, such as that of a list's next page. */
export const offerRetry = (error: object, refetch: Refetch): void =>
	void retries.set(error, refetch);

/** For whoever shows an error of a query: nothing where another attempt would end in the same way. */
export const retryOf = (error: unknown): Refetch | undefined =>
	typeof error === "object" && error ? retries.get(error) : undefined;

/** The screen shows what it knows, its error too, until the answer is there. */
function refetchQuietly(query: ObservableQuery): Promise<unknown> {
	const { options } = query;
	const { notifyOnNetworkStatusChange } = options;
	options.notifyOnNetworkStatusChange = false;
	try {
		return query.refetch();
	} finally {
		options.notifyOnNetworkStatusChange = notifyOnNetworkStatusChange;
	}
}

/**
 * What every `useQuery` of the app does besides: one that failed for want of a network or of the service is
 * asked again by itself, while the screen that shows it is in front.
 */
export const recoveringQuery: NonNullable<HookWrappers["useQuery"]> = (useQuery) =>
	((...question: Parameters<typeof useQuery>) => {
		const result = useQuery(...question);
		const { error, observable, refetch } = result;
		if (error && isOutage(error)) offerRetry(error, refetch);
		useRecovery(error, (isReturn) =>
			isReturn ? observable.refetch() : refetchQuietly(observable),
		);
		return result;
	}) as typeof useQuery;
