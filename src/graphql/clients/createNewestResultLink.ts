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

/** The number of answered writes, of all clients. The answer to a query that was sent before the latest may lack it. */
const completedMutations = new BehaviorSubject(0);

/**
 * What was asked later counts:
 * - A query under way is sent again as soon as a write is answered that a screen may show.
 * - Of equal queries, the answer to the latest ends all: the others would get an older one, or none.
 *
 * A query with `isOwn` in its context gets an answer of its own.
 */
export function createNewestResultLink() {
	const answers = new Subject<{ question: string; turn: number; answer: QueryResult }>();
	/** The latest of equal queries. */
	const latestQueries = new Map<string, { at: number; answer: Observable<QueryResult> }>();
	let lastRequestNumber = 0;
	return new ApolloLink((operation, forward) => {
		const { query, variables, client } = operation;
		const { headers, isOwn, isPage } = operation.getContext();
		if (isMutationOperation(query) && !MUTATIONS_WITHOUT_SCREEN.test(operation.operationName ?? ""))
			return forward(operation).pipe(
				tap(() => completedMutations.next(completedMutations.value + 1)),
			);
		// The pages of a whole list are fetched again with their list.
		if (!isQueryOperation(query) || isOwn || isPage) return forward(operation);
		const keyParts = [headers?.[ACCESS_TOKEN_HEADER], print(query), canonicalStringify(variables)];
		const queryKey = keyParts.join();
		const equalQuery = latestQueries.get(queryKey);
		if (equalQuery && Date.now() - equalQuery.at < SHARED_REQUEST_MS) return equalQuery.answer;

		const forgetQuery = () =>
			latestQueries.get(queryKey)?.answer === result && latestQueries.delete(queryKey);
		const result: Observable<QueryResult> = defer(() => {
			let requestNumber = 0;
			let mutationsBefore = 0;
			const ownResult = completedMutations.pipe(
				take(MAX_REQUESTS),
				switchMap((mutationCount) => {
					requestNumber = ++lastRequestNumber;
					mutationsBefore = mutationCount;
					// The links behind this one have changed it.
					operation.query = query;
					return forward(operation).pipe(defaultIfEmpty(undefined));
				}),
				tap(
					(answer) => answer && answers.next({ question: queryKey, turn: requestNumber, answer }),
				),
			);
			const laterResult = answers.pipe(
				filter((other) => other.question === queryKey && other.turn > requestNumber),
				map((other) => other.answer),
			);
			return merge(ownResult, laterResult).pipe(
				take(1),
				filter((answer) => answer !== undefined),
				finalize(forgetQuery),
				tap({
					complete() {
						if (mutationsBefore === completedMutations.value) return;
						// What the answer lacks follows, for the screens that show it.
						forgetQuery();
						client.query({ query, variables, fetchPolicy: "network-only" }).catch(() => undefined);
					},
				}),
			);
		}).pipe(
			catchError((error) => {
				const laterQuery = latestQueries.get(queryKey)?.answer;
				return laterQuery && laterQuery !== result ? laterQuery : throwError(() => error);
			}),
			shareReplay({ bufferSize: 1, refCount: true }),
		);
		latestQueries.set(queryKey, { at: Date.now(), answer: result });
		return result;
	});
}
