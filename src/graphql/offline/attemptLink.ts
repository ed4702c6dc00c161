import { ApolloLink } from "@apollo/client";
import { parse } from "graphql";
import { catchError, combineLatest, EMPTY, first, type Observable, of, switchMap } from "rxjs";
import { signInChanges } from "@/utils/authEvents";
import { isLastWord, online, outcomeOf, serviceNow } from "@/utils/network";
import { times } from "@/utils/sentOnce";
import { hasRecord } from "../links/payloads";
import { ask, type Findings, lookUp, UselessAnswer } from "./lookUp";
import { isTimer } from "./objectTypes";
import type { WriteContext } from "./operationContext";
import { getStoredWrite, keepWrite, noteSending } from "./storedWrites";

type Answer = Observable<ApolloLink.Result>;

/** More requests than that won't help. Now and then another phone of his is at work on the same hours. */
const MOST_REQUESTS = 6;

/** One after the other, and all of them arrive or none. */
const inOneRequest = (calls: readonly string[]) =>
	`mutation AddHours { ${calls.map((call, at) => `call${at}: ${call}`).join(" ")} }`;

/**
 * One attempt. A write that is kept on the phone goes by what the service has of it, so it leaves only on a line that
 * has carried an answer a moment ago. An attempt that comes too early fails like one that gets no answer: `retryLink`
 * repeats both.
 */
export const createAttemptLink = () =>
	new ApolloLink((operation, forward) => {
		const { storedAs: key } = operation.getContext() as WriteContext;

		/** With what the service has just answered to calls in its place, and to the write itself. */
		const attempt = (told: ApolloLink.Result[] = [], own?: ApolloLink.Result): Answer => {
			if (!key) return forward(operation);
			const write = getStoredWrite(key);
			// It has been taken back.
			if (!write) return EMPTY;
			const { sending } = write;
			const age = sending ? +serviceNow() - Date.parse(sending.at) : Number.POSITIVE_INFINITY;

			const leave = (before: unknown, send: () => Answer): Answer => {
				operation.setContext({ before });
				return send().pipe(
					catchError((error) => {
						if (outcomeOf(error) === "unsent") noteSending(key, sending);
						if (isLastWord(error))
							noteSending(key, {
								before,
								at: new Date(+serviceNow() - times.arrival).toISOString(),
							});
						throw error;
					}),
				);
			};

			return lookUp(operation, forward, write, own ? [own, ...told] : told).pipe(
				catchError((error): Observable<Findings> => {
					if (error instanceof UselessAnswer && (own || told.length || !sending)) return of({});
					// A service that can't be asked says nothing against this write.
					throw error instanceof UselessAnswer ? error : new Error("No look", { cause: error });
				}),
				switchMap(({ answer, doubt, change, calls, before }) => {
					if (answer) return of(answer);
					const text = calls && inOneRequest(calls);
					const isAnswered = own || told.length;
					if (!isAnswered && age < times.arrival && (!text || text === sending?.before))
						throw new Error("It may still arrive");
					if (change) keepWrite(key, { ...write, context: change });
					if (doubt) return of({ errors: [{ message: doubt }] });
					const mayGoOn = told.length < MOST_REQUESTS;
					if (text && mayGoOn) {
						const step = { query: parse(text), variables: {} };
						const context = { storedAs: key, before: text };
						return leave(text, () => ask(operation, forward, step, context)).pipe(
							switchMap((answer) => attempt([...told, answer], own)),
						);
					}
					// What the service has against it counts once nothing else can be done.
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
