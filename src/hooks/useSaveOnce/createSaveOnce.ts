import isEqual from "fast-deep-equal";
import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import { serviceNow } from "@/utils/network";

export interface Saving<Input, Result> {
	/** Creates the record; rejects as `apolloFormSubmitPromise` does. */
	save: (input: Input) => Promise<Result>;
	/**
	 * Looks among the service's records for the one that an earlier attempt made: by all that it sent, and
	 * changed since then. `since` goes by the service's clock.
	 */
	findSaved: (input: Input, since: Date) => Promise<Result | null | undefined>;
	/** Sends what was typed after that attempt. Without it a found record is left as it is. */
	saveChanges?: (saved: Result, input: Input) => Promise<Result>;
	/** Asks at once what became of an attempt without an answer, and not only before the next one. */
	looksAtOnce?: boolean;
}

interface Attempt {
	input: unknown;
	since: Date;
}

const isRefusal = (error: unknown) =>
	(error as Partial<FormSubmitError> | null)?.errorType === FormSubmitErrorType.UserError;

/**
 * Saves one new record once, however often it is asked to: after attempts without an answer the next one
 * first looks whether the record is there. `sentBefore` is when an attempt was made before the app ended,
 * as a form's draft may know, and `sentInput` what it sent, where that has been changed since.
 */
export function createSaveOnce() {
	/** Any of them may still arrive, whatever is said to a later one. */
	let unanswered: Attempt[] = [];

	return async function saveOnce<Input, Result>(
		{ save, findSaved, saveChanges, looksAtOnce }: Saving<Input, Result>,
		input: Input,
		sentBefore?: Date,
		sentInput = input,
	): Promise<Result> {
		const lost =
			unanswered.length || !sentBefore ? unanswered : [{ input: sentInput, since: sentBefore }];
		for (const attempt of lost) {
			const saved = await findSaved(attempt.input as Input, attempt.since).catch((error) => {
				throw { errorType: FormSubmitErrorType.NetworkError, networkErrors: String(error) };
			});
			if (!saved) continue;
			const isOutdated = saveChanges && !isEqual(attempt.input, input);
			const result = isOutdated ? await saveChanges(saved, input) : saved;
			unanswered = [];
			return result;
		}
		// The answers' dates have whole seconds.
		const since = new Date(+serviceNow() - 2000);
		try {
			const result = await save(input);
			unanswered = [];
			return result;
		} catch (error) {
			if (isRefusal(error)) throw error;
			if (!unanswered.some((attempt) => isEqual(attempt.input, input)))
				unanswered = [...unanswered, { input, since }];
			const saved = looksAtOnce && (await findSaved(input, since).catch(() => undefined));
			if (!saved) throw error;
			unanswered = [];
			return saved;
		}
	};
}
