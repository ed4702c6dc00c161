import type { ApolloLink } from "@apollo/client";
import { isRecord } from "@/utils/typeGuards";

/** What only the writer can say is kept among the reasons, as a word of our own. */
export type Doubt =
	/** It left, and isn't there: perhaps it never arrived, perhaps a colleague has taken it back. */
	| "MAY_BE_TAKEN_BACK"
	/** The visit that it reopens has been billed since. */
	| "BILLED_SINCE"
	/** Time that this phone has shown isn't on the timesheet. */
	| "HOURS_MISSING";

const DOUBTS: readonly string[] = ["MAY_BE_TAKEN_BACK", "BILLED_SINCE", "HOURS_MISSING"];
export const doubtOf = (messages: readonly string[] = []): Doubt | undefined =>
	messages.find((message): message is Doubt => DOUBTS.includes(message));

const isCode = (message: string): boolean => /^[A-Z_]+$/.test(message);

/**
 * What the service has against a write, in words for people or as codes; nothing if it is saved. Beside the record
 * there may be errors for fields that this person may not see.
 */
export function refusalOf({ errors = [], data }: ApolloLink.Result): string[] | undefined {
	const payloads = Object.values(data ?? {}).filter(isRecord);
	const userErrors = payloads.flatMap(
		(payload) => (payload.userErrors ?? []) as { message: string }[],
	);
	const hasRecord = payloads.some((payload) => Object.values(payload).some(isRecord));
	if (userErrors.length === 0 && (hasRecord || !errors.length)) return;
	const codes = errors.filter(({ message }) => isCode(message));
	return [...userErrors, ...codes].map(({ message }) => message);
}
