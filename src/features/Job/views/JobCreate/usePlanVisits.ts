import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { useIntl } from "react-intl";
import { isRefusal, saveOutcomeOf, sendOnce, UnconfirmedError } from "@/graphql/submit";
import {
	isOnDayOf,
	isPlannedAs,
	type NewVisit,
	readVisitsOfJob,
	type StoredVisit,
	useVisitCreate,
} from "@/hooks/useVisitCreate";
import { commonMessages } from "@/intl";
import { askForConfirmation } from "@/utils/confirmationAlert";
import { retryRead, searchForResult } from "@/utils/unconfirmedRequests";
import type { SentVisits } from "./formState";
import { messages } from "./messages";

const missingFrom = (visits: readonly StoredVisit[], planned: readonly NewVisit[]) =>
	planned.filter((one) => !visits.some((visit) => isOnDayOf(one, visit)));

/** The service's reasons for refusing the visits. Empty if they may not have reached it. */
const reasonsOf = (error: unknown): string[] =>
	isRefusal(error) ? Object.values(error.userErrors) : [];

interface Plan {
	jobId: string;
	planned: NewVisit[];
	mayHaveVisits: boolean;
	sent: { read: () => SentVisits | undefined; write: (visits: SentVisits | undefined) => void };
}

/**
 * Creates a visit for each planned day that has none. Resolves once all exist, or when the user wants to open the job
 * without them. With `mayHaveVisits`, after an earlier attempt, the result tells whether the job has visits that
 * aren't planned now. `sent` survives a restart, since the app may end before the answer.
 */
export function usePlanVisits() {
	const { formatMessage } = useIntl();
	const apollo = useApolloClient();
	const { handleCreate } = useVisitCreate();
	return useCallback(
		async ({ jobId, planned, mayHaveVisits, sent }: Plan): Promise<boolean> => {
			const askToTryAgain = (reasons: string[]) =>
				askForConfirmation({
					title: formatMessage(messages.visitsMissingTitle),
					description: [formatMessage(messages.visitsMissingDescription), ...reasons].join("\n\n"),
					cancel: formatMessage(messages.openJob),
					confirm: formatMessage(commonMessages.tryAgain),
				});
			const readVisits = () => readVisitsOfJob(apollo, jobId);
			const areThere = async (wanted: NewVisit[]) =>
				!missingFrom(await readVisits(), wanted).length;
			const awaitSent = async () => {
				const last = sent.read();
				if (!last) return;
				const trace = await searchForResult({ sentAt: last.at }, () => areThere(last.visits));
				if (trace.type === "unclear") throw new UnconfirmedError();
				sent.write(undefined);
			};
			const send = async (visits: NewVisit[]) => {
				sent.write({ visits, at: Date.now() });
				try {
					await sendOnce<unknown>(
						() => handleCreate(jobId, visits),
						() => areThere(visits),
					);
				} catch (error) {
					if (saveOutcomeOf(error) !== "unconfirmed") sent.write(undefined);
					throw error;
				}
			};

			for (let isInDoubt = mayHaveVisits; ; isInDoubt = true) {
				try {
					await awaitSent();
					const visits = isInDoubt ? await retryRead(readVisits) : [];
					const missing = missingFrom(visits, planned);
					if (missing.length) await send(missing);
					return visits.some((visit) => !planned.some((one) => isPlannedAs(one, visit)));
				} catch (error) {
					if (!(await askToTryAgain(reasonsOf(error)))) return false;
				}
			}
		},
		[apollo, formatMessage, handleCreate],
	);
}
