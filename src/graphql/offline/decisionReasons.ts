import { serviceNow } from "@/utils/network";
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
	DECISION_REASONS.find((reason) => messages.includes(reason));

/** Within this time, no colleague will have seen and undone a write. */
const COLLEAGUE_REACTION_MS = 10 * 60_000;

/** Why the user has to decide whether a write is sent again, if it isn't there. */
export function resendDecisionReason({
	sending,
	context,
}: StoredWrite): DecisionReason | undefined {
	if (!sending || context.isWanted) return undefined;
	const msSinceSending = +serviceNow() - Date.parse(sending.at);
	return msSinceSending > COLLEAGUE_REACTION_MS ? "MAY_BE_TAKEN_BACK" : undefined;
}
