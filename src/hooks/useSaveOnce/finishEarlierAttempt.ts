import { notSentError, UnconfirmedError } from "@/graphql/submit";
import { searchForResult, waitUntilRequestExpired } from "@/utils/unconfirmedRequests";
import { type Attempt, isSameInput } from "./attempts";
import { findSavedRecord, rememberRecord } from "./findSavedRecord";
import type { RecordAttempts } from "./recordAttempts";
import type { Recovery } from "./saving";

interface RepeatedSave<Input, Result> {
	recovery: Recovery<Input, Result>;
	/** What the form holds now. */
	input: Input;
	recordAttempts: RecordAttempts;
	/** The input has already been sent as a change of the record. */
	isCorrection: boolean;
	isMounted: () => boolean;
}

/**
 * Searches for the record that an earlier attempt has created, and sends what was changed since. Returns nothing if
 * there is none, or if the form now holds another record.
 */
export async function finishEarlierAttempt<Input, Result>(
	attempt: Attempt,
	{ recovery, input, recordAttempts, isCorrection, isMounted }: RepeatedSave<Input, Result>,
): Promise<{ savedRecord: Result } | undefined> {
	const { saveChanges, createAlreadySavedError, askIfOtherRecord } = recovery;
	const sentInput = attempt.input as Input;
	const isInputChanged = !isSameInput(sentInput, input);
	const searchResult = await searchForResult({ sentAt: attempt.phoneTime }, () =>
		findSavedRecord(recovery, attempt),
	);
	if (searchResult.type === "unclear") throw new UnconfirmedError();
	if (searchResult.type === "absent") {
		recordAttempts.forget([attempt]);
		return undefined;
	}
	const savedRecord = searchResult.found;
	if (createAlreadySavedError && (attempt.isFromBefore || isInputChanged)) {
		recordAttempts.forget([attempt]);
		throw createAlreadySavedError(sentInput);
	}
	if (askIfOtherRecord && !isCorrection && isInputChanged) {
		if (!isMounted()) throw notSentError("Nobody is there to answer");
		const isOther = await askIfOtherRecord(savedRecord, sentInput);
		if (isOther) {
			// A record's changes have the `sentAt` of the attempt that created it.
			const isOfSameRecord = ({ sentAt }: Attempt) => +sentAt === +attempt.sentAt;
			recordAttempts.forget(recordAttempts.earlier.filter(isOfSameRecord));
			rememberRecord(savedRecord, attempt);
			return undefined;
		}
	}
	// A lost change is sent again: the search may not see the fields that it changed.
	const needsChange = attempt.isChange || isInputChanged;
	if (!saveChanges || !needsChange)
		return { savedRecord: recordAttempts.complete(savedRecord, attempt) };
	// The lost change must not arrive after this one.
	if (attempt.isChange && isInputChanged) await waitUntilRequestExpired(attempt.phoneTime);
	// `sentAt` stays that of the attempt that created the record.
	const change = {
		...attempt,
		input,
		phoneTime: Date.now(),
		isChange: true,
		isFromBefore: undefined,
	};
	const changedRecord = await recordAttempts.send(change, () =>
		saveChanges(savedRecord, input, sentInput),
	);
	return { savedRecord: changedRecord };
}
