import { gql, type TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { useIntl } from "react-intl";
import { type NewVisit, useVisitCreate } from "@/hooks/useVisitCreate";
import { commonMessages } from "@/intl";
import { alerts } from "@/platform/alerts";
import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import { messages } from "./messages";
import type { VisitsOfJobQuery, VisitsOfJobQueryVariables } from "./useVisitsOfNewJob.generated";

const VISITS_OF_JOB: TypedDocumentNode<VisitsOfJobQuery, VisitsOfJobQueryVariables> = gql`
	query VisitsOfJob($jobId: EncodedId!) {
		job(id: $jobId) {
			id
			visits(first: 1) {
				totalCount
			}
		}
	}
`;

/** What the service has against the visits; nothing when it may not have heard of them. */
function readRefusal(error: unknown): string[] | undefined {
	const refusal = error as FormSubmitError;
	return refusal?.errorType === FormSubmitErrorType.UserError
		? Object.values(refusal.userErrors)
		: undefined;
}

/**
 * Makes the visits of a job that exists: whatever becomes of them, it is never sent again. Ends once they
 * are there, or the person wants to see the job without them. `mayHaveThem` after an earlier attempt.
 */
export function useVisitsOfNewJob() {
	const { formatMessage } = useIntl();
	const apollo = useApolloClient();
	const { handleCreate } = useVisitCreate();
	return useCallback(
		async (jobId: string, visits: NewVisit[], mayHaveThem = false): Promise<void> => {
			const hasVisits = async () => {
				const asked = { query: VISITS_OF_JOB, variables: { jobId } };
				const { data } = await apollo.query({ ...asked, fetchPolicy: "no-cache" });
				return Boolean(data?.job?.visits.totalCount);
			};
			const askToTryAgain = (reasons: string[]) =>
				new Promise<boolean>((resolve) => {
					const description = formatMessage(messages.visitsMissingDescription);
					const openJob = formatMessage(messages.openJob);
					alerts.alert(
						formatMessage(messages.visitsMissingTitle),
						[description, ...reasons].join("\n\n"),
						[
							{ text: openJob, style: "cancel", onPress: () => resolve(false) },
							{ text: formatMessage(commonMessages.tryAgain), onPress: () => resolve(true) },
						],
					);
				});

			let isInDoubt = mayHaveThem;
			for (;;) {
				try {
					if (isInDoubt && (await hasVisits())) return;
					await handleCreate(jobId, visits);
					return;
				} catch (error) {
					const reasons = readRefusal(error);
					isInDoubt = !reasons;
					if (isInDoubt && (await hasVisits().catch(() => false))) return;
					if (!(await askToTryAgain(reasons ?? []))) return;
				}
			}
		},
		[apollo, formatMessage, handleCreate],
	);
}
