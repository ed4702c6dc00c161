import type { ReactNode } from "react";
import type { Job } from "../../hooks";
import {
	nextScheduledInvoiceId,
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
	running: Partial<Record<JobAction, boolean>>;
	/** The sheets in which some actions ask a question first. */
	sheets: ReactNode;
}

export function useJobActionHandlers(job: Job, goToVisits: () => void): JobActionHandlers {
	const { generateInvoiceFromJob, loading: isInvoicing } = useGenerateInvoiceFromJob(job.id);
	const closing = useCloseJobWorker(job.id);
	const reopening = useJobReopen(job.id);
	const { openDeleteJobAlert } = useJobDeleteWorker(job);
	const { sendBookingConfirmation, bottomSheet } = useSendBookingConfirmation(job);

	return {
		handlers: {
			[ACTION.GO_TO_VISITS]: goToVisits,
			[ACTION.GENERATE_INVOICE]: () =>
				void generateInvoiceFromJob(job, nextScheduledInvoiceId(job)),
			[ACTION.CLOSE_JOB]: () => void closing.handleCloseJobSheetOpen(),
			[ACTION.REOPEN_JOB]: () => void reopening.handleSubmit(),
			[ACTION.DELETE_JOB]: openDeleteJobAlert,
			[ACTION.SEND_BOOKING_CONFIRMATION]: sendBookingConfirmation,
			[ACTION.RESEND_BOOKING_CONFIRMATION]: sendBookingConfirmation,
			[ACTION.COLLECT_SIGNATURE]: () => collectJobSignature(job),
		},
		running: {
			[ACTION.GENERATE_INVOICE]: isInvoicing,
			[ACTION.CLOSE_JOB]: closing.loading,
			[ACTION.REOPEN_JOB]: reopening.loading,
		},
		sheets: (
			<>
				{closing.closeJobSheet}
				{bottomSheet}
			</>
		),
	};
}
