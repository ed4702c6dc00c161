import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import {
	getProgressInvoicingErrorType,
	useProgressInvoicingScheduleErrorModal,
} from "@/features/Job";
import { useBillJob } from "@/features/Job/forScreens";
import { BillingStrategy } from "@/graphql/enums";
import { cancelledByUser } from "@/graphql/submit";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { useOpenNewInvoice } from "@/modules/MadeFrom";
import { open, VISIT_SELECT_ROUTE } from "@/navigation/routes";
import type { FormSubmitError } from "@/tessaline";
import { idsOf } from "@/utils/mergeListChanges";
import { trackQuickCreate } from "../../utils/trackQuickCreate";
import type { InvoiceOfJob } from "../InvoiceCreate/params";
import type { InvoiceableJob } from "./useClientInvoiceableJobsQuery";

/** Bills a job, its only visit or its next instalment once, even if it is pressed again. */
export function useCreateInvoiceFromJob(
	getJobName: (job: InvoiceableJob) => string,
	showInvoice: (invoice: InvoiceOfJob) => void,
) {
	const navigation = useNavigation();
	const [error, setError] = useState<FormSubmitError>();
	const [startedJobId, setStartedJobId] = useState<string>();
	const billJob = useBillJob();
	const openNewInvoice = useOpenNewInvoice();
	const { showErrorModal } = useProgressInvoicingScheduleErrorModal({ returnToJobsList: true });

	const [handleCreateInvoiceFromJob, loading] = useOneAtATime(async (job: InvoiceableJob) => {
		setError(undefined);
		const errorType = getProgressInvoicingErrorType(job);
		if (errorType) {
			showErrorModal(errorType);
			return;
		}
		const isBilledByVisit = job.billingType === BillingStrategy.VISIT_BASED;
		const [visit] = job.visits.nodes;
		const hasSeveralVisits = job.visits.totalCount > 1;
		const isVisitUnpriced = isBilledByVisit && !visit?.lineItems.nodes.length;
		// The user has to choose among several visits, and to price a visit without line items. Instalments need neither.
		const needsVisitSelection =
			!job.progressInvoicingSchedule && (hasSeveralVisits || isVisitUnpriced);
		if (needsVisitSelection) {
			trackQuickCreate("Viewed visit selection from invoice quick create");
			open(VISIT_SELECT_ROUTE, { jobId: job.id, headerTitle: getJobName(job), showInvoice });
			return;
		}

		setStartedJobId(job.id);
		const scheduledInvoices = job.progressInvoicingSchedule?.scheduledInvoices.nodes;
		const scheduledInvoiceId = scheduledInvoices?.find(({ invoice }) => !invoice)?.id;
		try {
			const invoiceId = await billJob({
				jobId: job.id,
				billedPart: { scheduledInvoiceId, visitId: isBilledByVisit ? visit?.id : undefined },
				seenState: { ids: idsOf(job.invoices.nodes) },
			});
			if (!invoiceId) return;
			if (navigation.isFocused()) showInvoice({ invoiceId });
			else openNewInvoice(invoiceId);
		} catch (failure) {
			if (failure !== cancelledByUser) setError(failure as FormSubmitError);
		}
	});
	return {
		handleCreateInvoiceFromJob,
		billedJobId: loading ? startedJobId : undefined,
		error,
	};
}
