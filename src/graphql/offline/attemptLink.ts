import { ApolloLink } from "@apollo/client";
import { catchError, combineLatest, EMPTY, first, type Observable, of, switchMap } from "rxjs";
import { runningSignInChanges } from "@/utils/authEvents";
import { isFinalResponse, onlineStatus, outcomeOf, serviceNow } from "@/utils/network";
import { requestTimings } from "@/utils/unconfirmedRequests";
import { hasRecord } from "../links/payloads";
import {
	type CheckResult,
	checkWrite,
	type LinkRequest,
	MissingDataError,
	sendDirectly,
} from "./checkWrite";
import { isTimer } from "./objectTypes";
import type { SendAttempt, WriteContext } from "./operationContext";
import { getStoredWrite, storeSendAttempt, storeWrite } from "./storedWrites";
import { inOneRequest } from "./timesheetCalls";

type Results = Observable<ApolloLink.Result>;

/** Limits the corrections of one write. Another device may be changing the same hours at the same time. */
const MAX_CORRECTIONS = 6;

/** An attempt to send a stored write, with what was sent so far and got a result. */
interface Attempt extends LinkRequest {
	/** The key of the stored write. */
	key: string;
	/** The results of corrections that were sent in place of the write. */
	corrections: readonly ApolloLink.Result[];
	/** The result of the write itself, if it contained no record. */
	writeResult?: ApolloLink.Result;
}

const mayStillArrive = (sending: SendAttempt | undefined): boolean =>
	sending !== undefined && +serviceNow() - Date.parse(sending.at) < requestTimings.maxArrivalMs;

/**
 * Makes one attempt to send a write. For a stored write, it first queries what the service has, and only sends if
 * that gets a result. An attempt that must wait longer fails like one without a response: `retryLink` repeats both.
 */
export const createAttemptLink = () =>
	new ApolloLink((operation, forward) => {
		const { storedAs: key } = operation.getContext() as WriteContext;
		return combineLatest([onlineStatus, runningSignInChanges]).pipe(
			first(([isOnline, signInChangeCount]) => isOnline && signInChangeCount === 0),
			switchMap(() =>
				key ? attemptStoredWrite({ key, operation, forward, corrections: [] }) : forward(operation),
			),
		);
	});

function attemptStoredWrite(attempt: Attempt): Results {
	const { key, operation, forward, corrections, writeResult } = attempt;
	const write = getStoredWrite(key);
	// The user has undone the write.
	if (!write) return EMPTY;
	const lastAttempt = write.sending;
	const wasJustSent = mayStillArrive(lastAttempt);
	const earlierResults = writeResult ? [writeResult, ...corrections] : corrections;
	const hasResult = earlierResults.length > 0;
	const canCorrect = corrections.length < MAX_CORRECTIONS;

	/**
	 * `stateBefore` is stored with the write, and tells later whether it has arrived. If the request certainly can't arrive any
	 * more, that is stored too, so that the next attempt needn't wait for it.
	 */
	const sendAndStoreFailure = (stateBefore: unknown, send: () => Results): Results => {
		operation.setContext({ before: stateBefore });
		return send().pipe(
			catchError((error) => {
				if (outcomeOf(error) === "unsent") storeSendAttempt(key, lastAttempt);
				if (isFinalResponse(error)) {
					// The service has answered, so the request can't arrive any more.
					const expiredAt = new Date(+serviceNow() - requestTimings.maxArrivalMs).toISOString();
					storeSendAttempt(key, { before: stateBefore, at: expiredAt });
				}
				throw error;
			}),
		);
	};

	/** Sends it in place of the write. Another check follows, which may find that the write is no longer needed. */
	const sendCorrection = (correction: ReturnType<typeof inOneRequest>): Results => {
		const before = JSON.stringify(correction.variables);
		return sendAndStoreFailure(before, () =>
			sendDirectly(attempt, correction, { storedAs: key, before }),
		).pipe(
			switchMap((correctionResult) =>
				attemptStoredWrite({ ...attempt, corrections: [...corrections, correctionResult] }),
			),
		);
	};

	/** If the service refuses a timer's write, another check tells whether a correction helps. */
	const sendWrite = (before: unknown): Results =>
		sendAndStoreFailure(before, () => forward(operation)).pipe(
			switchMap((newResult) => {
				const needsCorrection = isTimer(write.context) && !hasRecord(newResult);
				if (!needsCorrection || !canCorrect) return of(newResult);
				return attemptStoredWrite({ ...attempt, writeResult: newResult });
			}),
		);

	const handleFailedCheck = (error: unknown): Observable<CheckResult> => {
		const isDataMissing = error instanceof MissingDataError;
		if (isDataMissing && (hasResult || !lastAttempt)) return of({});
		// A failed query doesn't count as a refusal of the write.
		throw isDataMissing ? error : new Error("The check before the write failed", { cause: error });
	};

	const continueAfterCheck = ({
		result,
		decisionReason,
		newContext,
		calls,
		before,
	}: CheckResult): Results => {
		if (result) return of(result);
		const correction = calls && inOneRequest(calls);
		const isSameRequest =
			!correction || JSON.stringify(correction.variables) === lastAttempt?.before;
		if (!hasResult && wasJustSent && isSameRequest) throw new Error("It may still arrive");
		if (newContext) storeWrite(key, { ...write, context: newContext });
		if (decisionReason) return of({ errors: [{ message: decisionReason }] });

		if (correction && canCorrect) return sendCorrection(correction);
		// The service's refusal counts once no correction is left to try.
		if (writeResult) return of(writeResult);
		return sendWrite(before);
	};

	return checkWrite(attempt, write, earlierResults).pipe(
		catchError(handleFailedCheck),
		switchMap(continueAfterCheck),
	);
}
