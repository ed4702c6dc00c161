import { gql } from "@apollo/client";
import { mutationResult } from "../links/payloads";
import type { WriteCheck } from "./checkWrite";
import { resendDecisionReason } from "./decisionReasons";
import type { VisitCompletion } from "./objectTypes";
import type { StoredWrite } from "./storedWrites";
import type { VisitStandsDocument, VisitStandsQuery } from "./visitCheck.generated";

const VISIT_STATE_QUERY: VisitStandsDocument = gql`
	query VisitStands($visitId: EncodedId!, $canViewJobs: Boolean!, $canViewInvoices: Boolean!) {
		visit(id: $visitId) {
			id
			isComplete
			visitStatus
			completedAt
			job @include(if: $canViewJobs) {
				id
				jobStatus
			}
			invoice @include(if: $canViewInvoices) {
				id
			}
		}
	}
`;

/** Whether a visit has been completed or reopened already. */
export function visitCheck(write: StoredWrite): WriteCheck {
	const { sending, operation } = write;
	const { objectType, shown, isWanted } = write.context as VisitCompletion;
	const { visitId, canViewJobs } = operation.variables;
	const isCompletion = objectType === "VisitComplete";
	const variables = {
		visitId,
		canViewJobs: Boolean(canViewJobs),
		canViewInvoices: shown?.isBilled !== undefined,
	};
	return {
		queries: [{ query: VISIT_STATE_QUERY, variables }],
		interpret({ visit }: VisitStandsQuery) {
			if (!visit) return {};
			const { invoice, ...state } = visit;
			const sentState = sending?.before as { completedAt: string | null } | undefined;
			const before = sentState ?? { completedAt: state.completedAt };
			const hasWantedState = state.isComplete === isCompletion;
			// The reopening may have arrived without a response, and somebody may have completed the visit again since.
			const wasCompletedAgain =
				!isCompletion &&
				Boolean(sentState?.completedAt) &&
				sentState?.completedAt !== state.completedAt;
			if (hasWantedState || wasCompletedAgain)
				return { result: mutationResult("data", { visit: state }) };
			if (isCompletion) return { before, decisionReason: resendDecisionReason(write) };
			const wasBilledSince = shown?.isBilled === false && Boolean(invoice) && !isWanted;
			return { before, decisionReason: wasBilledSince ? "BILLED_SINCE" : undefined };
		},
	};
}
