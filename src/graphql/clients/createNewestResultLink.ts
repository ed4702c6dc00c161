import { ApolloLink } from "@apollo/client";
import {
	canonicalStringify,
	isMutationOperation,
	isQueryOperation,
	print,
} from "@apollo/client/utilities";
import {
	BehaviorSubject,
	catchError,
	defaultIfEmpty,
	defer,
	filter,
	finalize,
	map,
	merge,
	type Observable,
	Subject,
	shareReplay,
	switchMap,
	take,
	tap,
	throwError,
} from "rxjs";
import { ACCESS_TOKEN_HEADER } from "@/utils/service";

type QueryResult = ApolloLink.Result;

/** Equal queries that are sent within this time share a request, such as those of two parts of a screen. */
const SHARED_REQUEST_MS = 100;
/** How often a query is sent at most before it ends, so that a long series of writes doesn't hold it back. */
const MAX_REQUESTS = 4;
/**
 * What the app reports or prepares by itself: recorded places, uploads, the user's part in an experiment, and that the
 * money account was offered. No screen shows these writes. One that is missing here only repeats queries.
 */
const MUTATIONS_WITHOUT_SCREEN = /Waypoint|DirectUpload|ExperimentStatus|SplitValue/;

/** The number of completed mutations, of all clients. A query that was sent before the latest may lack its change. */
const completedMutations = new BehaviorSubject(0);

interface SentQuery {
	operation: ApolloLink.Operation;
	forward: ApolloLink.ForwardFunction;
	queryKey: string;
	/** Called when the query ends, so that equal ones are sent again. */
	forgetQuery: () => void;
}

/** Equal queries of one user have the same key. */
function queryKeyOf(operation: ApolloLink.Operation): string {
	const token = operation.getContext().headers?.[ACCESS_TOKEN_HEADER];
	return [token, print(operation.query), canonicalStringify(operation.variables)].join();
}

/**
 * The latest request counts:
 * - A running query is sent again as soon as a mutation is completed that a screen may show.
 * - Of equal queries, the result of the latest ends all: the others would get an older one, or none.
 *
 * A query with `needsOwnResult` in its context gets a result of its own.
 */
export function createNewestResultLink() {
	const results = new Subject<{ queryKey: string; requestNumber: number; result: QueryResult }>();
	/** The latest of equal queries. */
	const latestQueries = new Map<string, { startedAt: number; result: Observable<QueryResult> }>();
	let lastRequestNumber = 0;

	/** Emits the result of the query, or of an equal one that was sent later. */
	const sendQuery = ({ operation, forward, queryKey, forgetQuery }: SentQuery) => {
		const { query, variables, client } = operation;
		return defer(() => {
			let requestNumber = 0;
			let mutationsBefore = 0;
			const ownResult = completedMutations.pipe(
				take(MAX_REQUESTS),
				switchMap((mutationCount) => {
					requestNumber = ++lastRequestNumber;
					mutationsBefore = mutationCount;
					// The following links have changed it.
					operation.query = query;
					return forward(operation).pipe(defaultIfEmpty(undefined));
				}),
				tap((result) => {
					if (result) results.next({ queryKey, requestNumber, result });
				}),
			);
			const laterResult = results.pipe(
				filter((other) => other.queryKey === queryKey && other.requestNumber > requestNumber),
				map((other) => other.result),
			);
			return merge(ownResult, laterResult).pipe(
				take(1),
				filter((result) => result !== undefined),
				finalize(forgetQuery),
				tap({
					complete() {
						if (mutationsBefore === completedMutations.value) return;
						// The result may lack what these mutations changed, so the screens get a newer one.
						forgetQuery();
						client.query({ query, variables, fetchPolicy: "network-only" }).catch(() => undefined);
					},
				}),
			);
		});
	};

	return new ApolloLink((operation, forward) => {
		const { query, operationName = "" } = operation;
		const { needsOwnResult, isFurtherPage } = operation.getContext();
		if (isMutationOperation(query) && !MUTATIONS_WITHOUT_SCREEN.test(operationName))
			return forward(operation).pipe(
				tap(() => completedMutations.next(completedMutations.value + 1)),
			);
		// The pages of a whole list are fetched again with their list.
		if (!isQueryOperation(query) || needsOwnResult || isFurtherPage) return forward(operation);
		const queryKey = queryKeyOf(operation);
		const equalQuery = latestQueries.get(queryKey);
		if (equalQuery && Date.now() - equalQuery.startedAt < SHARED_REQUEST_MS)
			return equalQuery.result;

		const forgetQuery = () => {
			if (latestQueries.get(queryKey)?.result === sharedResult) latestQueries.delete(queryKey);
		};
		const ownOrLaterResult = sendQuery({ operation, forward, queryKey, forgetQuery });
		const sharedResult: Observable<QueryResult> = ownOrLaterResult.pipe(
			catchError((error) => {
				const laterQuery = latestQueries.get(queryKey)?.result;
				return laterQuery && laterQuery !== sharedResult ? laterQuery : throwError(() => error);
			}),
			shareReplay({ bufferSize: 1, refCount: true }),
		);
		latestQueries.set(queryKey, { startedAt: Date.now(), result: sharedResult });
		return sharedResult;
	});
}
