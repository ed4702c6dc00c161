import type { ReactNode } from "react";
import type { Job } from "../../hooks";
import {
	nextScheduledInvoiceId,
	useGenerateInvoiceFromJob,
} from "../../hooks/useGenerateInvoiceFromJob";
import { ACTION, type JobAction } from "../../utils/jobActions";

interface JobActionHandlers {
	handlers: Partial<Record<JobAction, () => void>>;
	/** What the service is doing for a press. */
	running: JobAction | undefined;
	/** The questions that some actions ask first. */
	sheets: ReactNode;
}

/** What each button of a job does. */
export function useJobActionHandlers(job: Job, goToVisits: () => void): JobActionHandlers {
	const { generateInvoiceFromJob, loading: isInvoicing } = useGenerateInvoiceFromJob(job);
	return {
		handlers: {
			[ACTION.GO_TO_VISITS]: goToVisits,
			[ACTION.GENERATE_INVOICE]: () => void generateInvoiceFromJob(nextScheduledInvoiceId(job)),
		},
		running: isInvoicing ? ACTION.GENERATE_INVOICE : undefined,
		sheets: null,
	};
}
