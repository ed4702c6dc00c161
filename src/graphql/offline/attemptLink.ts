import { ApolloLink } from "@apollo/client";
import { ServerError } from "@apollo/client/errors";
import {
	catchError,
	combineLatest,
	first,
	type Observable,
	of,
	switchMap,
	throwError,
	timeout,
	timer,
} from "rxjs";
import { signInChanges } from "@/utils/authEvents";
import { online } from "@/utils/network";
import { lookUp, needsLookUp, UselessAnswer } from "./lookUp";
import { elapsed, type WriteContext } from "./operationContext";

/** Phones have no limit of their own. */
const TIME_LIMIT = 30_000;
/** A slow service may still be at work on the attempt before, and would do it after what comes next. */
const PAUSE_BEFORE_REPEATING = 5000;
/** A service that fails at one write for so long, and answers others, won't take it any more. */
const PATIENCE = 10 * 60_000;

type Answer = Observable<ApolloLink.Result>;

/**
 * One attempt: it waits until the phone is online and nobody is just signing in, and before a write is sent
 * again it looks whether the service already has it. If so, that is the answer.
 */
export const createAttemptLink = () =>
	new ApolloLink((operation, forward) => {
		const context = operation.getContext() as WriteContext;
		const send = () => forward(operation).pipe(timeout(TIME_LIMIT), switchMap(onlyAnswers));

		const attempt = (): Answer => {
			const { storedAs, sentAt } = context;
			if (!storedAs) return send();
			const pause =
				sentAt === undefined ? of(0) : timer(sentAt + PAUSE_BEFORE_REPEATING - elapsed());
			const mustLook = needsLookUp(context);
			return pause.pipe(
				switchMap(() =>
					mustLook ? lookUp(operation, forward).pipe(timeout(TIME_LIMIT)) : of(undefined),
				),
				catchError((error) => fail(error, error instanceof UselessAnswer)),
				switchMap((found) =>
					found ? of(found) : send().pipe(catchError((error) => fail(error, mustLook))),
				),
			);
		};

		/** `isServiceThere`: it has just answered something else. */
		const fail = (error: unknown, isServiceThere: boolean): Answer => {
			const status = ServerError.is(error) ? error.statusCode : undefined;
			const isRefusal =
				error instanceof UselessAnswer ||
				(status !== undefined && status !== 401 && status >= 400 && status <= 501);
			const refusedSince =
				isRefusal && isServiceThere ? (context.refusedSince ?? elapsed()) : undefined;
			operation.setContext({ refusedSince, isRefusal });
			return refusedSince !== undefined && elapsed() - refusedSince > PATIENCE
				? of({ errors: [{ message: `The service answers ${status ?? error}` }] })
				: throwError(() => error);
		};

		return combineLatest([online, signInChanges]).pipe(
			first(([isOnline, changes]) => isOnline && changes === 0),
			switchMap(attempt),
		);
	});

/** The login page of a guest network isn't one, even where it looks like data. */
function onlyAnswers(result: ApolloLink.Result): Answer {
	return result?.data || Array.isArray(result?.errors)
		? of(result)
		: throwError(() => new Error("Network error: that was no answer of the service"));
}
