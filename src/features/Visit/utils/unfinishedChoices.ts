import { VisitActionUponComplete as Choice, JobStatusTypeEnum } from "@/graphql/enums";
import { storage, storeOptional, userStorageKey, VISIT_CHOICE_PREFIX } from "@/utils/storage";
import type { Visit } from "../hooks";
import { choiceEffects } from "./completionChoices";

/** The user's choice of what follows a completion, stored until it is done, also after a restart. */
export interface StoredChoice {
	choice: Choice;
	/** The job has incomplete visits, so it can't be closed without a question. */
	hasOpenVisits?: boolean;
}

export const unfinishedChoiceKey = (visitId: string): string =>
	userStorageKey(VISIT_CHOICE_PREFIX, [visitId]);

/** Without a choice, the stored one is removed. */
export function storeUnfinishedChoice(key: string, choice: StoredChoice | undefined): void {
	if (choice) storeOptional(key, choice);
	else storage.remove(key);
}

/** The part of a choice that hasn't been done yet, on this phone or elsewhere. */
export function getRemainingChoice(
	choice: Choice,
	{ job, invoice }: Pick<Visit, "job" | "invoice">,
): Choice | undefined {
	const { closesJob, makesInvoice } = choiceEffects[choice];
	// A closed job that isn't invoiced yet has another status, but a date of completion.
	const isJobClosed = job?.jobStatus === JobStatusTypeEnum.ARCHIVED || Boolean(job?.completedAt);
	const mustCloseJob = closesJob && !isJobClosed;
	const mustCreateInvoice = makesInvoice && !invoice;
	if (mustCloseJob) return mustCreateInvoice ? Choice.CLOSE_JOB_INVOICE_NOW : Choice.CLOSE_JOB;
	return mustCreateInvoice ? Choice.INVOICE_NOW : undefined;
}
