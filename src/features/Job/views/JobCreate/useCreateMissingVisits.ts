import { useApolloClient } from "@apollo/client/react";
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

const findMissingVisits = (
	plannedVisits: readonly NewVisit[],
	storedVisits: readonly StoredVisit[],
): NewVisit[] =>
	plannedVisits.filter(
		(plannedVisit) => !storedVisits.some((storedVisit) => isOnDayOf(plannedVisit, storedVisit)),
	);

/** The service's reasons for refusing the visits. Empty if they may not have reached it. */
const getRefusalReasons = (error: unknown): string[] =>
	isRefusal(error) ? Object.values(error.userErrors) : [];

interface VisitsOutcome {
	/** Whether the job has visits that aren't planned now. Also false if the user opens it without the missing ones. */
	hasUnplannedVisits: boolean;
}

interface MissingVisitsOptions {
	jobId: string;
	plannedVisits: NewVisit[];
	/** An earlier attempt has made the job, so it may have visits. */
	isEarlierJob: boolean;
	/** The visits of the last request without an answer. They survive a restart, since the app may end before the answer. */
	sentVisitsField: {
		read: () => SentVisits | undefined;
		write: (sentVisits: SentVisits | undefined) => void;
	};
}

/**
 * Creates a visit for each planned day that has none. Resolves once all exist, or when the user wants to open the job
 * without them.
 */
export function useCreateMissingVisits() {
	const { formatMessage } = useIntl();
	const apollo = useApolloClient();
	const { handleCreate } = useVisitCreate();
	return async ({
		jobId,
		plannedVisits,
		isEarlierJob,
		sentVisitsField,
	}: MissingVisitsOptions): Promise<VisitsOutcome> => {
		const askToTryAgain = (reasons: string[]) =>
			askForConfirmation({
				title: formatMessage(messages.visitsMissingTitle),
				description: [formatMessage(messages.visitsMissingDescription), ...reasons].join("\n\n"),
				cancel: formatMessage(messages.openJob),
				confirm: formatMessage(commonMessages.tryAgain),
			});
		const readVisits = () => readVisitsOfJob(apollo, jobId);
		const doVisitsExist = async (visits: NewVisit[]): Promise<boolean> => {
			const storedVisits = await readVisits();
			return findMissingVisits(visits, storedVisits).length === 0;
		};

		/** Rejects if the visits of the last request may still arrive. */
		async function waitForSentVisits(): Promise<void> {
			const sentVisits = sentVisitsField.read();
			if (!sentVisits) return;
			const searchOutcome = await searchForResult({ sentAt: sentVisits.at }, () =>
				doVisitsExist(sentVisits.visits),
			);
			if (searchOutcome.type === "unclear") throw new UnconfirmedError();
			sentVisitsField.write(undefined);
		}

		async function sendVisits(visits: NewVisit[]): Promise<void> {
			sentVisitsField.write({ visits, at: Date.now() });
			try {
				await sendOnce<unknown>(
					() => handleCreate(jobId, visits),
					() => doVisitsExist(visits),
				);
			} catch (error) {
				if (saveOutcomeOf(error) !== "unconfirmed") sentVisitsField.write(undefined);
				throw error;
			}
		}

		async function createVisits(mayHaveVisits: boolean): Promise<VisitsOutcome> {
			await waitForSentVisits();
			const storedVisits = mayHaveVisits ? await retryRead(readVisits) : [];
			const missingVisits = findMissingVisits(plannedVisits, storedVisits);
			if (missingVisits.length) await sendVisits(missingVisits);
			const isPlanned = (storedVisit: StoredVisit) =>
				plannedVisits.some((plannedVisit) => isPlannedAs(plannedVisit, storedVisit));
			return { hasUnplannedVisits: !storedVisits.every(isPlanned) };
		}

		let mayHaveVisits = isEarlierJob;
		while (true) {
			try {
				return await createVisits(mayHaveVisits);
			} catch (error) {
				const shouldTryAgain = await askToTryAgain(getRefusalReasons(error));
				if (!shouldTryAgain) return { hasUnplannedVisits: false };
				// The failed request may have created some.
				mayHaveVisits = true;
			}
		}
	};
}
