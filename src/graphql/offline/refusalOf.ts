import type { ApolloLink } from "@apollo/client";
import { serviceNow } from "@/utils/network";
import { hasRecord, userErrorsOf } from "../links/payloads";
import type { StoredWrite } from "./storedWrites";

/** What only the writer can say is kept among the reasons, as a word of our own. */
const DOUBTS = [
	// It left, and isn't there: perhaps it never arrived, perhaps a colleague has taken it back.
	"MAY_BE_TAKEN_BACK",
	// The visit that it reopens has been billed since.
	"BILLED_SINCE",
	// Time that this phone has shown isn't on the timesheet.
	"HOURS_MISSING",
] as const;
export type Doubt = (typeof DOUBTS)[number];
export const doubtOf = (messages: readonly string[] = []): Doubt | undefined =>
	DOUBTS.find((doubt) => messages.includes(doubt));

/** Within this time no colleague has seen a write arrive and taken it back. */
const TOO_SHORT_FOR_OTHERS = 10 * 60_000;

export const mayBeTakenBack = ({ sending, context }: StoredWrite): Doubt | undefined =>
	sending && !context.isWanted && +serviceNow() - Date.parse(sending.at) > TOO_SHORT_FOR_OTHERS
		? "MAY_BE_TAKEN_BACK"
		: undefined;

const isCode = (message: string): boolean => /^[A-Z_]+$/.test(message);

/**
 * What the service has against a write, in words for people or as codes; nothing if it is saved. Beside the record
 * there may be errors for fields that this person may not see.
 */
export function refusalOf(answer: ApolloLink.Result): string[] | undefined {
	const { errors = [] } = answer;
	const userErrors = userErrorsOf(answer);
	if (userErrors.length === 0 && (hasRecord(answer) || !errors.length)) return;
	const codes = errors.filter(({ message }) => isCode(message));
	return [...userErrors, ...codes].map(({ message }) => message);
}
