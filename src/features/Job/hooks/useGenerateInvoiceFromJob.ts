import { useNavigation } from "@react-navigation/native";
import { useLocalErrorUpdaterContext } from "@/components/LoadAndError";
import { getTaxRate } from "@/features/LineItem";
import { BillingStrategy } from "@/graphql/enums";
import {
	INVOICE_CREATE_ROUTE,
	INVOICE_VIEW_ROUTE,
	open,
	VISIT_SELECT_ROUTE,
} from "@/navigation/routes";
import { getProgressInvoicingErrorType } from "../utils/progressInvoicing";
import {
	invoiceInTheMaking,
	noteInvoiceInTheMaking,
	useInvoiceInTheMaking,
} from "./invoicesInTheMaking";
import { useFreshJob } from "./useFreshJob";
import { InvoiceRefusal, useInvoiceCreateFromJob } from "./useInvoiceCreateFromJob";
import type { Job } from "./useJobQuery";
import { useProgressInvoicingScheduleErrorModal } from "./useProgressInvoicingScheduleErrorModal";

const idsOf = (job: Job) => job.invoices?.nodes.map(({ id }) => id) ?? [];

/** The invoice that an attempt has left on the job. */
function findInvoice(job: Job, known: readonly string[], scheduledInvoiceId?: string) {
	if (!scheduledInvoiceId) return idsOf(job).find((id) => !known.includes(id));
	const rows = job.progressInvoicingSchedule?.scheduledInvoices.nodes ?? [];
	return rows.find(({ id }) => id === scheduledInvoiceId)?.invoice?.id;
}

/**
 * Bills a job, or one row of its payment schedule: each once, whatever is pressed meanwhile and whichever
 * answer gets lost.
 */
export function useGenerateInvoiceFromJob(job: Job) {
	const navigation = useNavigation();
	const onError = useLocalErrorUpdaterContext();
	const fetchJob = useFreshJob(job.id);
	const { handleCreateFromJob } = useInvoiceCreateFromJob();
	const { showErrorModal } = useProgressInvoicingScheduleErrorModal();
	const making = useInvoiceInTheMaking(job.id);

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
			open(INVOICE_CREATE_ROUTE, {
				initialInvoice: {
					jobId: current.id,
					selectedClient: current.client,
					deposits: current.quote?.unallocatedDepositRecords?.nodes,
					taxRate: getTaxRate(current),
				},
			});
		} else {
			return false;
		}
		return true;
	};

	const generateInvoiceFromJob = async (scheduledInvoiceId?: string): Promise<void> => {
		const earlier = invoiceInTheMaking(job.id);
		if (earlier?.isRunning) return;
		let current = job;
		const note = (isRunning: boolean, known: readonly string[]) =>
			noteInvoiceInTheMaking(job.id, { isRunning, scheduledInvoiceId, known });

		if (earlier) {
			// Nobody knows yet what became of the last attempt.
			note(true, earlier.known);
			try {
				current = (await fetchJob()) ?? job;
			} catch (error) {
				note(false, earlier.known);
				onError(error as Error);
				return;
			}
			noteInvoiceInTheMaking(job.id, undefined);
			const found = findInvoice(current, earlier.known, scheduledInvoiceId);
			if (found) return show(found);
		}
		if (leaveToPerson(current)) return;

		let known = idsOf(current);
		let failure: Error | undefined;
		note(true, known);
		try {
			const invoiceId = await handleCreateFromJob(job.id, scheduledInvoiceId);
			known = [...known, invoiceId];
			// The app may end before the job is fetched: this one has been answered.
			note(true, known);
			show(invoiceId);
		} catch (error) {
			if (error instanceof InvoiceRefusal) onError(error);
			else failure = error as Error;
		}
		try {
			const fresh = await fetchJob();
			noteInvoiceInTheMaking(job.id, undefined);
			// The answer may have been lost after the service had made the invoice.
			const found = fresh && failure && findInvoice(fresh, known, scheduledInvoiceId);
			if (found) return show(found);
		} catch {
			note(false, known);
		}
		if (failure) onError(failure);
	};

	return {
		generateInvoiceFromJob,
		/** A button rests until the phone knows the job with its new invoice. */
		loading: making?.isRunning ?? false,
		/** The row of the payment schedule that is being billed. */
		billedRow: making?.scheduledInvoiceId,
	};
}

/** The next instalment of a job that is billed in parts. */
export const nextScheduledInvoiceId = (job: Job): string | undefined =>
	job.progressInvoicingSchedule?.scheduledInvoices.nodes.find(({ invoice }) => !invoice)?.id;
