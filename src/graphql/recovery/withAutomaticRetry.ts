import type { ObservableQuery } from "@apollo/client";
import type { HookWrappers } from "@apollo/client/react/internal";
import { isTemporaryFailure } from "./isTemporaryFailure";
import { useRetryOnError } from "./useRetryOnError";

type Refetch = () => Promise<unknown>;

/** The function that retries the query, for each error. */
const retryFunctions = new WeakMap<object, Refetch>();

/** Registers how to retry an error that `useQuery` doesn't report, such as that of a list's next page. */
export const registerRetry = (error: object, refetch: Refetch): void =>
	void retryFunctions.set(error, refetch);

/** The function that retries a query after this error. Undefined if another attempt would fail in the same way. */
export const retryFunctionFor = (error: unknown): Refetch | undefined =>
	typeof error === "object" && error ? retryFunctions.get(error) : undefined;

/** Refetches without a loading state: the screen keeps showing its data or error until the result is there. */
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
export const withAutomaticRetry: NonNullable<HookWrappers["useQuery"]> = (useQuery) =>
	((...queryArguments: Parameters<typeof useQuery>) => {
		const result = useQuery(...queryArguments);
		const { error, observable, refetch } = result;
		if (error && isTemporaryFailure(error)) registerRetry(error, refetch);
		useRetryOnError(error, (isReturn) =>
			isReturn ? observable.refetch() : refetchQuietly(observable),
		);
		return result;
	}) as typeof useQuery;
