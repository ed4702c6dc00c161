import isEqual from "fast-deep-equal";
import { useCallback, useRef } from "react";
import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import { serviceNow } from "@/utils/network";
import { useLatest } from "@/utils/useLatest";

interface Saving<Input, Result> {
	/** Creates the record; rejects as `apolloFormSubmitPromise` does. */
	save: (input: Input) => Promise<Result>;
	/**
	 * Looks among the service's records for the one that an earlier attempt made: by all that it sent, and
	 * changed since then. `since` goes by the service's clock.
	 */
	findSaved: (input: Input, since: Date) => Promise<Result | null | undefined>;
	/** Sends what was typed after that attempt. Without it a found record is left as it is. */
	saveChanges?: (saved: Result, input: Input) => Promise<Result>;
}

const isRefusal = (error: unknown) =>
	(error as Partial<FormSubmitError> | null)?.errorType === FormSubmitErrorType.UserError;

/**
 * Saves a new record once, however often "Save" is pressed: after an attempt without an answer the next
 * one first looks whether the record is there. `sentBefore` is when an attempt was made before the app
 * ended, as a form's draft may know.
 */
export function useSaveOnce<Input, Result>(saving: Saving<Input, Result>) {
	const latest = useLatest(saving);
	const unanswered = useRef<{ input: Input; since: Date } | undefined>(undefined);

	return useCallback(async (input: Input, sentBefore?: Date): Promise<Result> => {
		const { save, findSaved, saveChanges } = latest.current;
		const lost = unanswered.current ?? (sentBefore && { input, since: sentBefore });
		if (lost) {
			const saved = await findSaved(lost.input, lost.since).catch((error) => {
				throw { errorType: FormSubmitErrorType.NetworkError, networkErrors: String(error) };
			});
			if (saved) {
				const isOutdated = saveChanges && !isEqual(lost.input, input);
				const result = isOutdated ? await saveChanges(saved, input) : saved;
				unanswered.current = undefined;
				return result;
			}
		}
		// The answers' dates have whole seconds.
		const since = new Date(+serviceNow() - 2000);
		try {
			const result = await save(input);
			unanswered.current = undefined;
			return result;
		} catch (error) {
			unanswered.current = isRefusal(error) ? undefined : { input, since };
			throw error;
		}
	}, []);
}
