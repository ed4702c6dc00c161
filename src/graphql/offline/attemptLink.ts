import { ApolloLink } from "@apollo/client";
import { ServerError } from "@apollo/client/errors";
import {
	catchError,
	combineLatest,
	EMPTY,
	first,
	NEVER,
	type Observable,
	of,
	switchMap,
} from "rxjs";
import { signInChanges } from "@/utils/authEvents";
import { online, outcomeOf, serviceNow } from "@/utils/network";
import { times } from "@/utils/sentOnce";
import { ask, type Findings, lookUp, UselessAnswer } from "./lookUp";
import { isTapWaiting } from "./missingHours";
import type { WriteContext } from "./operationContext";
import { refusalOf } from "./refusalOf";
import { keepWrite, noteSending, putLast, readWrite } from "./storedWrites";

type Answer = Observable<ApolloLink.Result>;

/**
 * One attempt. A write that is kept on the phone goes by what the service has of it:
 *
 * | a write             | what follows                                                                    |
 * | ------------------- | ------------------------------------------------------------------------------- |
 * | waits               | a look, then it leaves                                                          |
 * | has left, no answer | a look: it is there, and done; or it can't arrive any more, and leaves again    |
 * | refused             | missing hours are added (`missingHours`); of all else its writer is told        |
 *
 * So it leaves only on a line that has carried an answer a moment ago. An attempt that comes too early fails like
 * one that gets no answer: `retryLink` repeats both.
 */
export const createAttemptLink = () =>
	new ApolloLink((operation, forward) => {
		const { storedAs: key } = operation.getContext() as WriteContext;

		const attempt = (): Answer => {
			if (!key) return forward(operation);
			const write = readWrite(key);
			// It has been taken back.
			if (!write) return EMPTY;
			const { sending } = write;
			const age = sending ? +serviceNow() - Date.parse(sending.at) : Number.POSITIVE_INFINITY;

			const leave = ({ before, step }: Findings): Answer => {
				operation.setContext({ before, hasLeft: Boolean(sending) });
				const answer = step
					? ask(operation, forward, step, { storedAs: key, before })
					: forward(operation);
				return answer.pipe(
					catchError((error) => {
						const outcome = outcomeOf(error);
						if (outcome === "unsent") noteSending(key, sending);
						// The service has had its last word: it isn't at work on it any more.
						if (ServerError.is(error) && ["failed", "refused"].includes(outcome))
							noteSending(key, {
								before,
								at: new Date(+serviceNow() - times.arrival).toISOString(),
							});
						throw error;
					}),
					switchMap((told) => (!step || step.isLast || refusalOf(told) ? of(told) : attempt())),
				);
			};

			return lookUp(operation, forward, write).pipe(
				catchError((error): Observable<Findings> => {
					if (error instanceof UselessAnswer && !sending) return of({});
					// A service that can't be asked says nothing against this write.
					throw error instanceof UselessAnswer ? error : new Error("No look", { cause: error });
				}),
				switchMap((found) => {
					const { answer, doubt, change, step } = found;
					if (answer) return of(answer);
					if (age < times.arrival && !step?.isNext) throw new Error("It may still arrive");
					if (step && !sending && isTapWaiting()) {
						putLast(key);
						return NEVER;
					}
					if (change) keepWrite(key, { ...write, context: change });
					if (doubt) return of({ errors: [{ message: doubt }] });
					return leave(found);
				}),
			);
		};

		return combineLatest([online, signInChanges]).pipe(
			first(([isOnline, changes]) => isOnline && changes === 0),
			switchMap(attempt),
		);
	});
