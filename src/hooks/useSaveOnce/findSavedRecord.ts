import { requestTimings, searchForResult } from "@/utils/unconfirmedRequests";
import { type Attempt, type Attempts, removeAttempts } from "./attempts";
import type { Candidate, Recovery } from "./saving";

/** The service's dates have whole seconds. */
export const DATE_TOLERANCE_MS = 2000;
/** When each record was sent that this phone has saved since the app started, by the record's id. */
const sentAtByRecord = new Map<unknown, number>();

export const isFromThisPhone = (id: string): boolean => sentAtByRecord.has(id);

/** Remembers that this phone has saved the record, and with which attempt. */
export function rememberRecord<Result>(saved: Result, { sentAt }: Attempt): Result {
	const id = (saved as { id?: string } | null)?.id;
	sentAtByRecord.set(id ?? saved, +new Date(sentAt));
	return saved;
}

/** Whether the attempt may have created this record, by its time and by what is known of other records. */
export const mayHaveCreated = (
	{ sentAt, existingIds }: Pick<Attempt, "sentAt" | "existingIds">,
	{ id, createdAt }: Candidate,
): boolean => {
	const isFromOtherAttempt = isFromThisPhone(id) && sentAtByRecord.get(id) !== +new Date(sentAt);
	if (isFromOtherAttempt || existingIds?.includes(id)) return false;
	if (!createdAt) return true;
	const delay = +new Date(createdAt) - +new Date(sentAt);
	return delay >= 0 && delay <= requestTimings.maxArrivalMs + 2 * DATE_TOLERANCE_MS;
};

/** Searches for the record that the attempt created. */
export async function findSavedRecord<Input, Result>(
	{ findCandidates, findSaved }: Recovery<Input, Result>,
	attempt: Attempt,
): Promise<Result | null | undefined> {
	const { sentAt, existingIds = [] } = attempt;
	const sentInput = attempt.input as Input;
	if (findSaved) return findSaved(sentInput, sentAt, existingIds);
	const candidates = await findCandidates(sentInput, sentAt);
	return candidates.find((candidate) => mayHaveCreated(attempt, candidate));
}

/**
 * Searches quietly for the record of an attempt that isn't repeated, and calls `onOtherRecordFound` if there is one. The
 * attempt is kept if the outcome is unclear or `keepsAttempt` returns true.
 */
export async function resolveAttempt<Input, Result>(
	recovery: Recovery<Input, Result>,
	attempts: Attempts,
	attempt: Attempt,
	keepsAttempt: (isFound: boolean) => boolean,
): Promise<void> {
	const searchResult = await searchForResult({ sentAt: attempt.phoneTime, isQuiet: true }, () =>
		findSavedRecord(recovery, attempt),
	);
	if (searchResult.type === "unclear" || keepsAttempt(searchResult.type === "found")) return;
	if (!attempts.read().some(({ phoneTime }) => phoneTime === attempt.phoneTime)) return;
	removeAttempts(attempts, [attempt]);
	if (searchResult.type === "found")
		recovery.onOtherRecordFound?.(searchResult.found, attempt.input as Input);
}
