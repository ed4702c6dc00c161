import { useNavigation } from "@react-navigation/native";
import { useLocalErrorUpdaterContext } from "@/components/LoadAndError";
import { invoiceOfJob } from "@/features/LineItem";
import { BillingStrategy } from "@/graphql/enums";
import { ledElsewhere } from "@/hooks/useSaveOnce";
import {
	INVOICE_CREATE_ROUTE,
	INVOICE_VIEW_ROUTE,
	open,
	VISIT_SELECT_ROUTE,
} from "@/navigation/routes";
import type { FormSubmitError } from "@/tessaline";
import { idsOf } from "@/utils/changeList";
import { getProgressInvoicingErrorType } from "../utils/progressInvoicing";
import { isBilledPerhaps, useBillJob, usePartBeingBilled } from "./useBillJob";
import { useFreshJob } from "./useFreshJob";
import { useInvoiceCreateFromJob } from "./useInvoiceCreateFromJob";
import type { Job } from "./useJobQuery";
import { useProgressInvoicingScheduleErrorModal } from "./useProgressInvoicingScheduleErrorModal";

/**
 * Bills a job, or one row of its payment schedule: each once, whatever is pressed meanwhile and whichever
 * answer gets lost.
 */
export function useGenerateInvoiceFromJob(job: Job) {
	const navigation = useNavigation();
	const onError = useLocalErrorUpdaterContext();
	const fetchJob = useFreshJob(job.id);
	const billJob = useBillJob();
	const { handleCreateFromJob } = useInvoiceCreateFromJob();
	const { showErrorModal } = useProgressInvoicingScheduleErrorModal();
	const underWay = usePartBeingBilled(job.id);

	const show = (invoiceId: string) => {
		onError(undefined);
		// Whoever went elsewhere meanwhile stays there.
		if (navigation.isFocused()) open(INVOICE_VIEW_ROUTE, { invoiceId });
	};

	/** Where a person has to say first what is billed, or can't bill anything. */
	const leaveToPerson = (current: Job): boolean => {
		const errorType = getProgressInvoicingErrorType(current);
		if (errorType) {
			showErrorModal(errorType);
		} else if (current.billingType === BillingStrategy.VISIT_BASED) {
			open(VISIT_SELECT_ROUTE, { jobId: current.id });
		} else if (current.lineItems.nodes.length === 0) {
			open(INVOICE_CREATE_ROUTE, { initialInvoice: invoiceOfJob(current) });
		} else {
			return false;
		}
		return true;
	};

	const generateInvoiceFromJob = async (scheduledInvoiceId?: string): Promise<void> => {
		const isInDoubt = isBilledPerhaps(job.id);
		if (!isInDoubt && leaveToPerson(job)) return;
		try {
			const invoiceId = await billJob({
				jobId: job.id,
				part: { scheduledInvoiceId },
				known: scheduledInvoiceId || !job.invoices ? undefined : { ids: idsOf(job.invoices.nodes) },
				async prepare() {
					// Much may have happened since the attempt that nobody had heard of.
					const current = isInDoubt ? await fetchJob() : undefined;
					if (current && leaveToPerson(current)) throw ledElsewhere;
				},
				create: () => handleCreateFromJob(job.id, scheduledInvoiceId),
				finish: fetchJob,
			});
			if (invoiceId) show(invoiceId);
		} catch (error) {
			if (error !== ledElsewhere) onError(error as FormSubmitError);
		}
	};

	return {
		generateInvoiceFromJob,
		/** A button rests until the phone knows the job with its new invoice. */
		loading: underWay !== undefined,
		/** The row of the payment schedule that is being billed. */
		billedRow: underWay?.scheduledInvoiceId,
	};
}

/** The next instalment of a job that is billed in parts. */
export const nextScheduledInvoiceId = (job: Job): string | undefined =>
	job.progressInvoicingSchedule?.scheduledInvoices.nodes.find(({ invoice }) => !invoice)?.id;
