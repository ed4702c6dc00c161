import type { ApolloLink } from "@apollo/client";
import { serviceNow } from "@/utils/network";
import { hasRecord, userErrorsOf } from "../links/payloads";
import type { StoredWrite } from "./storedWrites";

/** Reasons for which the user has to decide. They are stored among the refusal's messages, as codes of our own. */
const DECISION_REASONS = [
	// The write was sent, and the record isn't there. Either it never arrived, or a colleague has undone it.
	"MAY_BE_TAKEN_BACK",
	// The visit to be reopened has been billed since.
	"BILLED_SINCE",
	// Time that this phone has shown is missing on the timesheet.
	"HOURS_MISSING",
] as const;
export type DecisionReason = (typeof DECISION_REASONS)[number];
export const decisionReasonIn = (messages: readonly string[] = []): DecisionReason | undefined =>
	DECISION_REASONS.find((doubt) => messages.includes(doubt));

/** Within this time, no colleague will have seen and undone a write. */
const COLLEAGUE_REACTION_MS = 10 * 60_000;

export const resendDecisionReason = ({
	sending,
	context,
}: StoredWrite): DecisionReason | undefined =>
	sending && !context.isWanted && +serviceNow() - Date.parse(sending.at) > COLLEAGUE_REACTION_MS
		? "MAY_BE_TAKEN_BACK"
		: undefined;

const isErrorCode = (message: string): boolean => /^[A-Z_]+$/.test(message);

/**
 * The service's reasons for refusing a write, as messages or codes. Undefined if the write was saved. An answer that
 * contains the record may also contain errors for fields that the user may not see.
 */
export function refusalMessagesOf(answer: ApolloLink.Result): string[] | undefined {
	const { errors = [] } = answer;
	const userErrors = userErrorsOf(answer);
	if (userErrors.length === 0 && (hasRecord(answer) || !errors.length)) return;
	const codes = errors.filter(({ message }) => isErrorCode(message));
	return [...userErrors, ...codes].map(({ message }) => message);
}
