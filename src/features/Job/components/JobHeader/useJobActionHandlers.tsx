import type { ReactNode } from "react";
import type { Job } from "../../hooks";
import {
	getNextScheduledInvoiceId,
	useGenerateInvoiceFromJob,
} from "../../hooks/useGenerateInvoiceFromJob";
import { ACTION, type JobAction } from "../../utils/jobActions";
import {
	collectJobSignature,
	useCloseJobWorker,
	useJobDeleteWorker,
	useJobReopen,
	useSendBookingConfirmation,
} from "../JobActions";

interface JobActionHandlers {
	handlers: Record<JobAction, () => void>;
	/** The actions whose requests are running. */
	runningActions: Partial<Record<JobAction, boolean>>;
	/** The sheets in which some actions ask a question first. */
	sheets: ReactNode;
}

export function useJobActionHandlers(job: Job, goToVisits: () => void): JobActionHandlers {
	const { generateInvoiceFromJob, loading: isInvoiceLoading } = useGenerateInvoiceFromJob(job.id);
	const closeJobWorker = useCloseJobWorker(job.id);
	const jobReopen = useJobReopen(job.id);
	const { openDeleteJobAlert } = useJobDeleteWorker(job);
	const { sendBookingConfirmation, bottomSheet } = useSendBookingConfirmation(job);

	return {
		handlers: {
			[ACTION.GO_TO_VISITS]: goToVisits,
			[ACTION.GENERATE_INVOICE]: () =>
				void generateInvoiceFromJob(job, getNextScheduledInvoiceId(job)),
			[ACTION.CLOSE_JOB]: () => void closeJobWorker.handleCloseJobSheetOpen(),
			[ACTION.REOPEN_JOB]: () => void jobReopen.handleSubmit(),
			[ACTION.DELETE_JOB]: openDeleteJobAlert,
			[ACTION.SEND_BOOKING_CONFIRMATION]: sendBookingConfirmation,
			[ACTION.RESEND_BOOKING_CONFIRMATION]: sendBookingConfirmation,
			[ACTION.COLLECT_SIGNATURE]: () => collectJobSignature(job),
		},
		runningActions: {
			[ACTION.GENERATE_INVOICE]: isInvoiceLoading,
			[ACTION.CLOSE_JOB]: closeJobWorker.loading,
			[ACTION.REOPEN_JOB]: jobReopen.loading,
		},
		sheets: (
			<>
				{closeJobWorker.closeJobSheet}
				{bottomSheet}
			</>
		),
	};
}
