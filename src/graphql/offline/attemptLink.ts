import { ApolloLink } from "@apollo/client";
import { catchError, combineLatest, EMPTY, first, type Observable, of, switchMap } from "rxjs";
import { signInChanges } from "@/utils/authEvents";
import { isLastWord, online, outcomeOf, serviceNow } from "@/utils/network";
import { times } from "@/utils/sentOnce";
import { hasRecord } from "../links/payloads";
import { type CheckResult, checkWrite, MissingDataError, sendDirectly } from "./checkWrite";
import { isTimer } from "./objectTypes";
import type { WriteContext } from "./operationContext";
import { getStoredWrite, storeSendAttempt, storeWrite } from "./storedWrites";
import { inOneRequest } from "./timesheetCalls";

type Answer = Observable<ApolloLink.Result>;

/** Limits the corrections of one write. Another device may be changing the same hours at the same time. */
const MOST_REQUESTS = 6;

/**
 * Makes one attempt to send a write. For a stored write, it first queries what the service has, and only sends if
 * that gets an answer. An attempt that must wait longer fails like one without an answer: `retryLink` repeats both.
 */
export const createAttemptLink = () =>
	new ApolloLink((operation, forward) => {
		const { storedAs: key } = operation.getContext() as WriteContext;

		/** `told` holds the answers to corrections sent in place of the write, `own` the answer to the write itself. */
		const attempt = (told: ApolloLink.Result[] = [], own?: ApolloLink.Result): Answer => {
			if (!key) return forward(operation);
			const write = getStoredWrite(key);
			// The user has undone the write.
			if (!write) return EMPTY;
			const { sending } = write;
			const age = sending ? +serviceNow() - Date.parse(sending.at) : Number.POSITIVE_INFINITY;

			const leave = (before: unknown, send: () => Answer): Answer => {
				operation.setContext({ before });
				return send().pipe(
					catchError((error) => {
						if (outcomeOf(error) === "unsent") storeSendAttempt(key, sending);
						if (isLastWord(error))
							storeSendAttempt(key, {
								before,
								at: new Date(+serviceNow() - times.arrival).toISOString(),
							});
						throw error;
					}),
				);
			};

			return checkWrite(operation, forward, write, own ? [own, ...told] : told).pipe(
				catchError((error): Observable<CheckResult> => {
					if (error instanceof MissingDataError && (own || told.length || !sending)) return of({});
					// A failed query doesn't count as a refusal of the write.
					throw error instanceof MissingDataError ? error : new Error("No look", { cause: error });
				}),
				switchMap(({ answer, doubt, change, calls, before }) => {
					if (answer) return of(answer);
					const step = calls && inOneRequest(calls);
					const text = JSON.stringify(step?.variables);
					const isAnswered = own || told.length;
					if (!isAnswered && age < times.arrival && (!step || text === sending?.before))
						throw new Error("It may still arrive");
					if (change) storeWrite(key, { ...write, context: change });
					if (doubt) return of({ errors: [{ message: doubt }] });
					const mayGoOn = told.length < MOST_REQUESTS;
					if (step && mayGoOn) {
						const context = { storedAs: key, before: text };
						return leave(text, () => sendDirectly(operation, forward, step, context)).pipe(
							switchMap((answer) => attempt([...told, answer], own)),
						);
					}
					// The service's refusal counts once no correction is left to try.
					if (own) return of(own);
					return leave(before, () => forward(operation)).pipe(
						switchMap((answer) =>
							isTimer(write.context) && !hasRecord(answer) && mayGoOn
								? attempt(told, answer)
								: of(answer),
						),
					);
				}),
			);
		};

		return combineLatest([online, signInChanges]).pipe(
			first(([isOnline, changes]) => isOnline && changes === 0),
			switchMap(() => attempt()),
		);
	});
