import { isRefusal, saveOutcomeOf } from "@/graphql/submit";
import {
	type Attempt,
	type Attempts,
	isSameInput,
	removeAttempts,
	removeAttemptsOfSavedRecord,
} from "./attempts";
import { rememberRecord } from "./findSavedRecord";

/** The attempts to save one record, while it is being saved once more. */
export class RecordAttempts {
	constructor(
		private readonly attempts: Attempts,
		/** Those without an answer, the oldest first. Each may still arrive, even if a later one has been answered. */
		public earlier: readonly Attempt[],
	) {}

	/** Removes attempts that have created nothing, or another record. */
	forget(forgottenAttempts: readonly Attempt[]): void {
		this.earlier = this.earlier.filter((attempt) => !forgottenAttempts.includes(attempt));
		removeAttempts(this.attempts, forgottenAttempts);
	}

	/** Called once this attempt has saved the record, so that no earlier one matters any more. */
	complete<Result>(savedRecord: Result, attempt: Attempt): Result {
		removeAttemptsOfSavedRecord(this.attempts, [...this.earlier, attempt]);
		return rememberRecord(savedRecord, attempt);
	}

	/** Sends a request, and stores it as an attempt until it is answered. */
	async send<Result>(attempt: Attempt, request: () => Promise<Result>): Promise<Result> {
		if (!this.earlier.some((earlier) => isSameInput(earlier.input, attempt.input)))
			this.attempts.write([...this.attempts.read(), attempt]);
		try {
			const savedRecord = await request();
			return this.complete(savedRecord, attempt);
		} catch (error) {
			// Kept only if it may have been saved: an unanswered change, or a new record without a confirmation.
			const mayBeSaved = attempt.isChange || saveOutcomeOf(error) === "unconfirmed";
			if (isRefusal(error) || !mayBeSaved) removeAttempts(this.attempts, [attempt]);
			throw error;
		}
	}
}
