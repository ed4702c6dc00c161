import type { ObservableQuery } from "@apollo/client";
import type { HookWrappers } from "@apollo/client/react/internal";
import { isOutage } from "./isOutage";
import { useRecovery } from "./useRecovery";

type Refetch = () => Promise<unknown>;

/** The function that retries the query, for each error. */
const retries = new WeakMap<object, Refetch>();

/** Registers how to retry an error that `useQuery` doesn't report, such as that of a list's next page. */
export const rememberRetry = (error: object, refetch: Refetch): void =>
	void retries.set(error, refetch);

/** The function that retries a query after this error. Undefined if another attempt would fail in the same way. */
export const retryOf = (error: unknown): Refetch | undefined =>
	typeof error === "object" && error ? retries.get(error) : undefined;

/** Refetches without a loading state: the screen keeps showing its data or error until the answer is there. */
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

/** Extends every `useQuery`: after a temporary failure, it retries automatically while its screen is in front. */
export const recoveringQuery: NonNullable<HookWrappers["useQuery"]> = (useQuery) =>
	((...question: Parameters<typeof useQuery>) => {
		const result = useQuery(...question);
		const { error, observable, refetch } = result;
		if (error && isOutage(error)) rememberRetry(error, refetch);
		useRecovery(error, (isReturn) =>
			isReturn ? observable.refetch() : refetchQuietly(observable),
		);
		return result;
	}) as typeof useQuery;
