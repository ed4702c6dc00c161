import { useNavigation } from "@react-navigation/native";
import { useLocalErrorUpdaterContext } from "@/components/LoadAndError";
import { invoiceOfJob } from "@/features/LineItem";
import { BillingStrategy } from "@/graphql/enums";
import { cancelledByUser } from "@/graphql/submit";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { useOpenNewInvoice } from "@/modules/MadeFrom";
import { INVOICE_CREATE_ROUTE, open, type ParamsOf, VISIT_SELECT_ROUTE } from "@/navigation/routes";
import type { FormSubmitError } from "@/tessaline";
import { idsOf } from "@/utils/mergeListChanges";
import { getProgressInvoicingErrorType } from "../utils/progressInvoicing";
import { useAddQuoteTerms } from "./useAddQuoteTerms";
import { useBillJob, usePartBeingBilled } from "./useBillJob";
import { useFreshJob } from "./useFreshJob";
import type { Job } from "./useJobQuery";
import { useProgressInvoicingScheduleErrorModal } from "./useProgressInvoicingScheduleErrorModal";

/** Bills a job, or one instalment, once, even if it is pressed again or an answer is lost. */
export function useGenerateInvoiceFromJob(jobId: string) {
	const navigation = useNavigation();
	const onError = useLocalErrorUpdaterContext();
	const fetchJob = useFreshJob(jobId);
	const billJob = useBillJob();
	const addQuoteTerms = useAddQuoteTerms();
	const { showErrorModal } = useProgressInvoicingScheduleErrorModal();
	const partBeingBilled = usePartBeingBilled(jobId);

	const openNewInvoice = useOpenNewInvoice();
	const showInvoice = (invoiceId: string) => {
		onError(undefined);
		openNewInvoice(invoiceId);
	};

	const openForm = (initialInvoice: NonNullable<ParamsOf<"InvoiceCreate">>["initialInvoice"]) => {
		if (navigation.isFocused()) open(INVOICE_CREATE_ROUTE, { initialInvoice });
	};

	/** Opens another screen if the user has to choose what to bill, or can't bill the job. Returns whether it did. */
	const leaveToPerson = async (job: Job): Promise<boolean> => {
		const errorType = getProgressInvoicingErrorType(job);
		if (errorType) {
			showErrorModal(errorType);
		} else if (job.billingType === BillingStrategy.VISIT_BASED) {
			open(VISIT_SELECT_ROUTE, { jobId });
		} else if (job.lineItems.nodes.length === 0) {
			openForm(invoiceOfJob(await addQuoteTerms(job)));
		} else {
			return false;
		}
		return true;
	};

	const [generateInvoiceFromJob, isStarting] = useOneAtATime(
		async (job: Job, scheduledInvoiceId?: string): Promise<void> => {
			try {
				if (await leaveToPerson(job)) return;
				const invoiceId = await billJob({
					jobId,
					billedPart: { scheduledInvoiceId },
					seenState: { ids: idsOf(job.invoices?.nodes) },
					refreshScreen: fetchJob,
				});
				if (invoiceId) showInvoice(invoiceId);
			} catch (error) {
				if (error !== cancelledByUser) onError(error as FormSubmitError);
			}
		},
	);

	return {
		generateInvoiceFromJob,
		/** Stays true until the job has been refetched with its new invoice. */
		loading: isStarting || partBeingBilled !== undefined,
		/** The instalment that is being billed. */
		billedScheduledInvoiceId: partBeingBilled?.scheduledInvoiceId,
	};
}

/** The id of the next instalment that isn't billed yet. */
export const nextScheduledInvoiceId = (job: Job): string | undefined =>
	job.progressInvoicingSchedule?.scheduledInvoices.nodes.find(({ invoice }) => !invoice)?.id;
