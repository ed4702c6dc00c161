import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { useIntl } from "react-intl";
import { sendOnce } from "@/hooks/useSaveOnce";
import {
	isOnDayOf,
	isPlannedAs,
	type NewVisit,
	readVisitsOfJob,
	type StoredVisit,
	useVisitCreate,
} from "@/hooks/useVisitCreate";
import { commonMessages } from "@/intl";
import { alerts } from "@/platform/alerts";
import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import { insist } from "@/utils/sentOnce";
import { messages } from "./messages";

const missingFrom = (visits: readonly StoredVisit[], planned: readonly NewVisit[]) =>
	planned.filter((one) => !visits.some((visit) => isOnDayOf(one, visit)));

/** What the service has against the visits; nothing when it may not have heard of them. */
function reasonsOf(error: unknown): string[] {
	const refusal = error as FormSubmitError;
	return refusal?.errorType === FormSubmitErrorType.UserError
		? Object.values(refusal.userErrors)
		: [];
}

/**
 * Gives a job that exists a visit on each planned day that has none. Ends once they are there, or the person
 * wants to see the job without them. `mayHaveVisits` after an earlier attempt: then it answers whether the
 * job has others than those that are planned now.
 */
export function usePlanVisits() {
	const { formatMessage } = useIntl();
	const apollo = useApolloClient();
	const { handleCreate } = useVisitCreate();
	return useCallback(
		async (jobId: string, planned: NewVisit[], mayHaveVisits: boolean): Promise<boolean> => {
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
			const readVisits = () => readVisitsOfJob(apollo, jobId);

			for (let isInDoubt = mayHaveVisits; ; isInDoubt = true) {
				try {
					const visits = isInDoubt ? await insist(readVisits) : [];
					const missing = missingFrom(visits, planned);
					if (missing.length)
						await sendOnce<unknown>(
							() => handleCreate(jobId, missing),
							async () => !missingFrom(await readVisits(), missing).length,
						);
					return visits.some((visit) => !planned.some((one) => isPlannedAs(one, visit)));
				} catch (error) {
					if (!(await askToTryAgain(reasonsOf(error)))) return false;
				}
			}
		},
		[apollo, formatMessage, handleCreate],
	);
}
