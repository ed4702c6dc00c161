import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import { serviceNow } from "@/utils/network";
import { type Attempts, attemptsInMemory, isSame } from "./attempts";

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
	/** Whether the form holds another record by now, and not a correction of what was sent. */
	isOther?: (sent: Input, input: Input) => boolean;
	/** Asks at once what became of an attempt without an answer, and not only before the next one. */
	looksAtOnce?: boolean;
}

const isRefusal = (error: unknown) =>
	(error as Partial<FormSubmitError> | null)?.errorType === FormSubmitErrorType.UserError;

/**
 * Saves one new record once, however often it is asked to: after attempts without an answer the next one
 * first looks whether the record is there. `attempts` may outlive the app, as those in a form's draft do.
 */
export function createSaveOnce(attempts: Attempts = attemptsInMemory()) {
	return async function saveOnce<Input, Result>(
		{ save, findSaved, saveChanges, isOther, looksAtOnce }: Saving<Input, Result>,
		input: Input,
	): Promise<Result> {
		/** Any of them may still arrive, whatever is said to a later one. */
		const unanswered = attempts.read();
		// The answers' dates have whole seconds.
		const sentAt = new Date(+serviceNow() - 2000);

		/** What is sent counts as an attempt until its answer is here: a correction may have changed the record. */
		async function send(request: () => Promise<Result>, isChange = false): Promise<Result> {
			if (!unanswered.some((attempt) => isSame(attempt.input, input)))
				attempts.write([...unanswered, { input, sentAt, isChange }]);
			try {
				const result = await request();
				attempts.write([]);
				return result;
			} catch (error) {
				if (isRefusal(error)) attempts.write(unanswered);
				throw error;
			}
		}

		// The last one first: what it changed is no longer as the earlier ones left it.
		for (const attempt of unanswered.toReversed()) {
			if (isOther?.(attempt.input as Input, input)) continue;
			const saved = await findSaved(attempt.input as Input, attempt.sentAt).catch((error) => {
				throw { errorType: FormSubmitErrorType.NetworkError, networkErrors: String(error) };
			});
			if (!saved) continue;
			// What a lost change was about may be nothing that the search can see.
			if (saveChanges && (attempt.isChange || !isSame(attempt.input, input)))
				return send(() => saveChanges(saved, input), true);
			attempts.write([]);
			return saved;
		}

		try {
			return await send(() => save(input));
		} catch (error) {
			const saved =
				looksAtOnce && !isRefusal(error) && (await findSaved(input, sentAt).catch(() => undefined));
			if (!saved) throw error;
			attempts.write([]);
			return saved;
		}
	};
}
