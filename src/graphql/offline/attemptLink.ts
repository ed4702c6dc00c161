import { ApolloLink } from "@apollo/client";
import { ServerError } from "@apollo/client/errors";
import {
	catchError,
	combineLatest,
	first,
	map,
	NEVER,
	type Observable,
	of,
	switchMap,
	throwError,
	timeout,
	timer,
} from "rxjs";
import { signInChanges } from "@/utils/authEvents";
import { online, serviceNow } from "@/utils/network";
import { times } from "@/utils/sentOnce";
import { onlyAnswers } from "../links/onlyAnswers";
import { type Findings, lookUp, UselessAnswer } from "./lookUp";
import { elapsed, type WriteContext } from "./operationContext";
import { askAbout } from "./questions";
import { noteSending, withdrawWrite } from "./storedWrites";

/** Phones have no limit of their own. */
const TIME_LIMIT = 30_000;
/** A service that fails at one write for so long, and answers others, won't take it any more. */
const PATIENCE = 10 * 60_000;
/** Within this time nobody has seen a write arrive and taken it back. */
const TOO_SHORT_FOR_OTHERS = 5000;
/** What stands before the service has given up waiting; the service itself may go on. */
const GATEWAY_GAVE_UP = [502, 504];

type Answer = Observable<ApolloLink.Result>;

/**
 * One attempt: it waits until the phone is online and nobody is just signing in, and looks what the service
 * has. If that is the write already, it is the answer. So a write leaves only on a line that has carried an
 * answer a moment ago, and the phone knows what was there before.
 *
 * After an attempt without an answer the service may be at work on it still: it is looked for until it must
 * have arrived, and only then sent again. Was the line away meanwhile, it may have come and been taken back
 * by a colleague; then its writer decides.
 */
export const createAttemptLink = () =>
	new ApolloLink((operation, forward) => {
		const contextNow = () => operation.getContext() as WriteContext;
		const send = () => forward(operation).pipe(timeout(TIME_LIMIT), switchMap(onlyAnswers));

		const attempt = (): Answer =>
			contextNow().storedAs
				? lookUp(operation, forward).pipe(
						timeout(TIME_LIMIT),
						catchError((error): Observable<Findings> => {
							const isUseless = error instanceof UselessAnswer;
							if (isUseless && !contextNow().sending) return of({ isOutOfReach: true });
							return fail(error, isUseless).pipe(map((answer) => ({ answer })));
						}),
						switchMap(goOn),
					)
				: send();

		const goOn = ({ answer, before, question, isSure, isOutOfReach }: Findings): Answer => {
			if (answer) return of(answer);
			const { storedAs = "", sending, isOver } = contextNow();
			const leave = () => {
				operation.setContext({ before, isOutOfReach, isOver: false });
				return send().pipe(
					catchError((error) => {
						const isOver = ServerError.is(error) && !GATEWAY_GAVE_UP.includes(error.statusCode);
						operation.setContext({ isOver });
						return fail(error, true);
					}),
				);
			};
			const decide = () =>
				askAbout(storedAs, question ?? "isGone").pipe(
					switchMap((isWanted) => {
						if (isWanted) return leave();
						withdrawWrite(storedAs);
						return NEVER;
					}),
				);
			if (!sending) return question ? decide() : leave();

			const sentAt =
				contextNow().sentAt ?? elapsed() - Math.max(0, +serviceNow() - Date.parse(sending.at));
			const since = elapsed() - sentAt;
			if (since < TOO_SHORT_FOR_OTHERS && !sending.isWatched) {
				const watched = { ...sending, isWatched: true };
				operation.setContext({ sending: watched });
				noteSending(storedAs, watched);
			}
			operation.setContext({ sentAt });
			if (!isOver && since < times.arrival) {
				const pause = Math.min(Math.max(since, times.firstPause), times.longestPause);
				return timer(Math.min(pause, times.arrival - since)).pipe(switchMap(attempt));
			}
			const isMissing = contextNow().sending?.isWatched && question !== "isOther";
			return isSure || isOver || isMissing ? leave() : decide();
		};

		/** `isServiceThere`: it has just answered something else. */
		const fail = (error: unknown, isServiceThere: boolean): Answer => {
			const status = ServerError.is(error) ? error.statusCode : undefined;
			const isRefusal =
				error instanceof UselessAnswer ||
				(status !== undefined && status !== 401 && status >= 400 && status <= 501);
			const refusedSince =
				isRefusal && isServiceThere ? (contextNow().refusedSince ?? elapsed()) : undefined;
			operation.setContext({ refusedSince });
			return refusedSince !== undefined && elapsed() - refusedSince > PATIENCE
				? of({ errors: [{ message: `The service answers ${status ?? error}` }] })
				: throwError(() => error);
		};

		return combineLatest([online, signInChanges]).pipe(
			first(([isOnline, changes]) => isOnline && changes === 0),
			switchMap(attempt),
		);
	});
