import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { useIntl } from "react-intl";
import { sendOnce, Unconfirmed } from "@/hooks/useSaveOnce";
import {
	isOnDayOf,
	isPlannedAs,
	type NewVisit,
	readVisitsOfJob,
	type StoredVisit,
	useVisitCreate,
} from "@/hooks/useVisitCreate";
import { commonMessages } from "@/intl";
import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import { askWhether } from "@/utils/confirmationAlert";
import { findSent, insist } from "@/utils/sentOnce";
import type { SentVisits } from "./formState";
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

interface Plan {
	jobId: string;
	planned: NewVisit[];
	mayHaveVisits: boolean;
	sent: { read: () => SentVisits | undefined; write: (visits: SentVisits | undefined) => void };
}

/**
 * Gives a job that exists a visit on each planned day that has none. Ends once they are there, or the person
 * wants to see the job without them. `mayHaveVisits` after an earlier attempt: then it answers whether the
 * job has others than those that are planned now. `sent` outlives the app, which may end before the service
 * has made them.
 */
export function usePlanVisits() {
	const { formatMessage } = useIntl();
	const apollo = useApolloClient();
	const { handleCreate } = useVisitCreate();
	return useCallback(
		async ({ jobId, planned, mayHaveVisits, sent }: Plan): Promise<boolean> => {
			const askToTryAgain = (reasons: string[]) =>
				askWhether({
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
				const trace = await findSent({ sentAt: last.at }, () => areThere(last.visits));
				if (trace.type === "unclear") throw new Unconfirmed();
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
					if (!(error instanceof Unconfirmed)) sent.write(undefined);
					throw error;
				}
			};

			for (let isInDoubt = mayHaveVisits; ; isInDoubt = true) {
				try {
					await awaitSent();
					const visits = isInDoubt ? await insist(readVisits) : [];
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
