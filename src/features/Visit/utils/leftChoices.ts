import { VisitActionUponComplete as Choice, JobStatusTypeEnum } from "@/graphql/enums";
import { remember, signedInOwner, storage, VISIT_CHOICE_PREFIX } from "@/utils/storage";
import type { Visit } from "../hooks";
import { follows } from "./completionChoices";

/** What somebody chose to follow on a completion, until it is done: the app may end, or visits be added. */
export interface LeftChoice {
	choice: Choice;
	/** The job can't simply be closed. */
	hasOpenVisits?: boolean;
}

export const leftChoiceKey = (visitId: string): string => {
	const { accountId, userId } = signedInOwner() ?? {};
	return [VISIT_CHOICE_PREFIX, accountId, userId, visitId].join(":");
};

export const writeLeftChoice = (key: string, left: LeftChoice | undefined): void =>
	left ? remember(key, left) : storage.remove(key);

/** As much of a choice as neither this phone nor anybody else has done by now. */
export function stillToDo(
	choice: Choice,
	{ job, invoice }: Pick<Visit, "job" | "invoice">,
): Choice | undefined {
	const { closesJob, makesInvoice } = follows[choice];
	const mustClose = closesJob && job?.jobStatus !== JobStatusTypeEnum.ARCHIVED;
	const mustBill = makesInvoice && !invoice;
	if (mustClose) return mustBill ? Choice.CLOSE_JOB_INVOICE_NOW : Choice.CLOSE_JOB;
	return mustBill ? Choice.INVOICE_NOW : undefined;
}
