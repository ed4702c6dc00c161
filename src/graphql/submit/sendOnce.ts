import {
	CHANGE_UNCONFIRMED,
	type FormSubmitError,
	FormSubmitErrorType,
	UNCONFIRMED,
} from "@/tessaline";
import { isDeviceOnline, outcomeOf } from "@/utils/network";
import { findSent } from "@/utils/sentOnce";
import { notSent } from "./notSent";

/** Nobody knows whether the service has done it. A form says so, and that the next press looks first. */
export class Unconfirmed extends Error {
	readonly errorType = FormSubmitErrorType.NetworkError;
	readonly networkErrors = UNCONFIRMED;
}

export const isRefusal = (
	error: unknown,
): error is Extract<FormSubmitError, { userErrors: unknown }> =>
	(error as Partial<FormSubmitError> | null)?.errorType === FormSubmitErrorType.UserError;

/** An answer, however bad, is the service's last word. */
export const isAnswered = (error: unknown): boolean =>
	isRefusal(error) || ["failed", "refused"].includes(outcomeOf(error));

/**
 * Sends something once, and answers what the service has made of it, with or without an answer to `send`,
 * which fails as a form's save does. Rejects with a refusal at once, with another failure once it is certain
 * that nothing was made, and else with `Unconfirmed`.
 */
export async function sendOnce<Result>(
	send: () => Promise<Result>,
	find: () => Promise<Result | null | undefined | false>,
): Promise<Result> {
	if (!isDeviceOnline()) throw notSent();
	const sentAt = Date.now();
	try {
		return await send();
	} catch (error) {
		if (isRefusal(error) || outcomeOf(error) === "unsent") throw error;
		const failure = (error ?? {}) as { networkErrors?: string; sentAt?: number };
		const search = { sentAt: failure.sentAt ?? sentAt, isAnswered: isAnswered(error) };
		const trace = await findSent(search, find);
		if (trace.type === "unclear") throw new Unconfirmed();
		// Whoever sends a change can't know that it wasn't made.
		const isUnsure = failure.networkErrors === CHANGE_UNCONFIRMED;
		if (trace.type === "absent")
			throw isUnsure ? { ...(error as FormSubmitError), networkErrors: "Not saved" } : error;
		return trace.found;
	}
}
