import { isRefusal, notSent, sendOnce, Unconfirmed } from "@/graphql/submit";
import { isDeviceOnline, serviceNow } from "@/utils/network";
import { findSent, retryRead, times, waitUntilSettled } from "@/utils/sentOnce";
import { type Attempt, type Attempts, attemptsInMemory, forget, isSame } from "./attempts";

/** A record that matches what was sent. If it has no `createdAt`, `listBefore` is required. */
export interface Alike {
	id: string;
	createdAt?: string;
}

/** How the record of an attempt without an answer is found. */
type Search<Input, Result> =
	| {
			/**
			 * Fetches the records that may be the attempt's, those that match everything that was sent first. The first one
			 * that was created within 30 seconds of the attempt is the attempt's. `since` is by the service's clock.
			 */
			findAlike: (input: Input, since: Date) => Promise<readonly (Result & Alike)[]>;
			findSaved?: undefined;
	  }
	| {
			/** For a record that an id or a status proves to be the attempt's. */
			findSaved: (
				input: Input,
				since: Date,
				before: readonly string[],
			) => Promise<Result | null | undefined>;
			findAlike?: undefined;
	  };

export type Saving<Input, Result> = Search<Input, Result> & {
	/** Creates the record; rejects as `apolloFormSubmitPromise` does. */
	save: (input: Input) => Promise<Result>;
	/**
	 * Returns the ids of the existing records, for records without a date. They should be known by then, since the save
	 * waits for them. It is retried; if it fails, nothing is sent.
	 */
	listBefore?: (input: Input) => Promise<readonly string[]>;
	/** Runs before anything is sent, e.g. to ask the user. If it rejects, nothing was sent. */
	prepare?: (input: Input) => Promise<unknown>;
	/** Sends what was changed since the attempt. Without it, a found record stays as it is. */
	saveChanges?: (saved: Result, input: Input, sent: Input) => Promise<Result>;
	/**
	 * For requests that may be intended twice, such as a transfer. If an earlier attempt succeeded and differs from this
	 * one, or is from before a restart, nothing is sent and the save rejects with this error.
	 */
	tellEarlier?: (sent: Input) => unknown;
	/** Whether an id or the like proves that the form now holds another record than the one that was sent. */
	isOther?: (sent: Input, input: Input) => boolean;
	/**
	 * Asks the user whether the form holds another record than the one that an earlier attempt created. Called if what is
	 * typed now differs. Without it, the difference counts as a correction.
	 */
	isAnother?: (saved: Result, sent: Input) => Promise<boolean>;
	/** Called if the record of such an earlier attempt was created after all. */
	onOtherFound?: (saved: Result, sent: Input) => void;
};

/** The service's dates have whole seconds. */
const LEEWAY = 2000;
/** The ids of the records that this phone has saved since the app started, each with its attempts' `sentAt`. */
const madeHere = new Map<unknown, number>();
export const isMadeHere = (id: string): boolean => madeHere.has(id);
function remember<Result>(saved: Result, { sentAt }: Attempt): Result {
	madeHere.set((saved as { id?: string } | null)?.id ?? saved, +new Date(sentAt));
	return saved;
}

/** Whether the attempt can have created the record. */
export const isFrom = (
	{ sentAt, before }: Pick<Attempt, "sentAt" | "before">,
	{ id, createdAt }: Alike,
): boolean => {
	const isOfOther = isMadeHere(id) && madeHere.get(id) !== +new Date(sentAt);
	if (isOfOther || before?.includes(id)) return false;
	if (!createdAt) return true;
	const delay = +new Date(createdAt) - +new Date(sentAt);
	return delay >= 0 && delay <= times.arrival + 2 * LEEWAY;
};

/** Searches for the record that the attempt created. */
async function find<Input, Result>(
	{ findAlike, findSaved }: Saving<Input, Result>,
	attempt: Attempt,
): Promise<Result | null | undefined> {
	const { sentAt, before = [] } = attempt;
	const sent = attempt.input as Input;
	if (findSaved) return findSaved(sent, sentAt, before);
	return (await findAlike(sent, sentAt)).find((one) => isFrom(attempt, one));
}

/**
 * Searches quietly for the record of an attempt that isn't repeated, and calls `onOtherFound` if there is one. The
 * attempt is kept if the outcome is unclear or `isKept` returns true.
 */
export async function settle<Input, Result>(
	saving: Saving<Input, Result>,
	attempts: Attempts,
	attempt: Attempt,
	isKept: (isFound: boolean) => boolean,
): Promise<void> {
	const trace = await findSent({ sentAt: attempt.at, isQuiet: true }, () => find(saving, attempt));
	if (trace.type === "unclear" || isKept(trace.type === "found")) return;
	if (!attempts.read().some(({ at }) => at === attempt.at)) return;
	forget(attempts, [attempt]);
	if (trace.type === "found") saving.onOtherFound?.(trace.found, attempt.input as Input);
}

/**
 * Creates a function that saves a new record only once, even if it is called again after a lost answer: it then searches
 * for the record first. Components take `useSaveOnce`. This is for code without a component, and for a `saving` that
 * differs with each call.
 *
 * `attempts` may outlive the app. `isMounted` tells whether the screen is still open. If it was closed during the search
 * for an earlier attempt, or before a request that may be intended twice, nothing is sent: another screen may send it by
 * now.
 */
export function createSaveOnce(
	attempts: Attempts = attemptsInMemory(),
	isMounted: () => boolean = () => true,
) {
	/** The attempts for other records that are being searched for, by their time. */
	const others = new Set<number>();
	/** The input of the latest call. */
	let wanted: unknown;

	return async function saveOnce<Input, Result>(
		saving: Saving<Input, Result>,
		input: Input,
	): Promise<Result> {
		const { save, listBefore, prepare, saveChanges, tellEarlier, isOther, isAnother } = saving;
		if (!isDeviceOnline()) throw notSent();
		wanted = input;
		const isOfOther = ({ input: sent }: Attempt) => Boolean(isOther?.(sent as Input, input));
		/** Earlier attempts at this record. Each may still arrive, even if a later one has been answered. */
		let unanswered = attempts.read().filter((one) => !isOfOther(one));

		/** Sends a request, and stores it as an attempt until it is answered. */
		async function note(attempt: Attempt, request: () => Promise<Result>): Promise<Result> {
			if (!unanswered.some((one) => isSame(one.input, attempt.input)))
				attempts.write([...attempts.read(), attempt]);
			try {
				const result = remember(await request(), attempt);
				forget(attempts, [...unanswered, attempt], true);
				return result;
			} catch (error) {
				// Kept only if it may have been saved: an unanswered change, or a new record without a confirmation.
				if (isRefusal(error) || !(attempt.isChange || error instanceof Unconfirmed))
					forget(attempts, [attempt]);
				throw error;
			}
		}

		for (const attempt of saving.onOtherFound ? attempts.read().filter(isOfOther) : []) {
			if (others.has(attempt.at)) continue;
			others.add(attempt.at);
			// A newer call for the same record searches for it itself.
			const isWantedAgain = () => !isOther?.(attempt.input as Input, wanted as Input);
			void settle(saving, attempts, attempt, isWantedAgain).then(() => others.delete(attempt.at));
		}

		const needsScreen = unanswered.length > 0 || tellEarlier;
		const isCorrection = unanswered.some((one) => one.isChange && isSame(one.input, input));
		// The latest first: it may have changed what the earlier ones created.
		for (const attempt of unanswered.toReversed()) {
			if (!unanswered.includes(attempt)) continue;
			const sent = attempt.input as Input;
			const trace = await findSent({ sentAt: attempt.at }, () => find(saving, attempt));
			if (trace.type === "unclear") throw new Unconfirmed();
			if (trace.type === "absent") {
				unanswered = unanswered.filter((one) => one !== attempt);
				forget(attempts, [attempt]);
				continue;
			}
			const saved = trace.found;
			if (tellEarlier && (attempt.isFromBefore || !isSame(sent, input))) {
				forget(attempts, [attempt]);
				throw tellEarlier(sent);
			}
			if (isAnother && !isCorrection && !isSame(sent, input)) {
				if (!isMounted()) throw notSent("Nobody is there to answer");
				if (await isAnother(saved, sent)) {
					const ofRecord = unanswered.filter(({ sentAt }) => +sentAt === +attempt.sentAt);
					unanswered = unanswered.filter((one) => !ofRecord.includes(one));
					forget(attempts, ofRecord);
					remember(saved, attempt);
					continue;
				}
			}
			// A lost change is sent again: the search may not see the fields that it changed.
			if (saveChanges && (attempt.isChange || !isSame(sent, input))) {
				// The lost change must not arrive after this one.
				if (attempt.isChange && !isSame(sent, input)) await waitUntilSettled(attempt.at);
				// `sentAt` stays that of the attempt that created the record.
				const change = {
					...attempt,
					input,
					at: Date.now(),
					isChange: true,
					isFromBefore: undefined,
				};
				return note(change, () => saveChanges(saved, input, sent));
			}
			forget(attempts, unanswered, true);
			return remember(saved, attempt);
		}

		const failBefore = (error: unknown): never => {
			// A `FormSubmitError` says more than `notSent`.
			throw (error as { errorType?: unknown } | null)?.errorType ? error : notSent(error);
		};
		const before = listBefore && (await retryRead(() => listBefore(input)).catch(failBefore));
		await prepare?.(input).catch(failBefore);
		if (needsScreen && !isMounted()) throw notSent("Nobody waits for it any more");
		const sentAt = new Date(+serviceNow() - LEEWAY);
		const attempt = { input, at: Date.now(), sentAt, before };
		return note(attempt, () =>
			sendOnce(
				() => save(input),
				() => find(saving, attempt),
			),
		);
	};
}
