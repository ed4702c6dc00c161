import { gql, type TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useNavigation } from "@react-navigation/native";
import { useRef, useState } from "react";
import {
	getProgressInvoicingErrorType,
	useInvoiceCreateFromJob,
	useProgressInvoicingScheduleErrorModal,
} from "@/features/Job";
import { useInvoiceCreateFromVisitsMutation } from "@/features/Visit";
import { BillingStrategy, InvoiceOrigin } from "@/graphql/enums";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { INVOICE_VIEW_ROUTE, open, VISIT_SELECT_ROUTE } from "@/navigation/routes";
import { isNetworkFailure } from "@/utils/network";
import { recordQuickCreate } from "../../utils/recordQuickCreate";
import type { InvoiceableJob } from "./useClientInvoiceableJobsQuery";
import type {
	JobInvoicesQuery,
	JobInvoicesQueryVariables,
} from "./useCreateInvoiceFromJob.generated";

const JOB_INVOICES: TypedDocumentNode<JobInvoicesQuery, JobInvoicesQueryVariables> = gql`
	query JobInvoices($jobId: EncodedId!) {
		job(id: $jobId) {
			id
			invoices {
				nodes {
					id
				}
			}
		}
	}
`;

interface Options {
	/** As a person calls the job. */
	nameOf: (job: InvoiceableJob) => string;
	/** The new invoice takes the place of the form below. */
	leaveForm?: () => void;
}

/** Bills a job, its one visit or the next row of its payment schedule: once, whatever is pressed meanwhile. */
export function useCreateInvoiceFromJob({ nameOf, leaveForm }: Options) {
	const navigation = useNavigation();
	const apollo = useApolloClient();
	const [error, setError] = useState<Error>();
	const [jobId, setJobId] = useState<string>();
	/** By job, the invoices that it had before an attempt of which nobody knows what became. */
	const unanswered = useRef(new Map<string, string[]>());
	const { handleCreateFromJob } = useInvoiceCreateFromJob();
	const { handleInvoiceCreateFromVisits } = useInvoiceCreateFromVisitsMutation();
	const { showErrorModal } = useProgressInvoicingScheduleErrorModal({ returnToJobsList: true });

	const fetchInvoices = async (id: string): Promise<string[]> => {
		const { data } = await apollo.query({
			query: JOB_INVOICES,
			variables: { jobId: id },
			fetchPolicy: "no-cache",
		});
		return data?.job?.invoices.nodes.map((invoice) => invoice.id) ?? [];
	};

	const show = (invoiceId: string) => {
		recordQuickCreate("Invoice generated via invoice quick create");
		// Whoever went elsewhere meanwhile stays there.
		if (!navigation.isFocused()) return;
		leaveForm?.();
		open(INVOICE_VIEW_ROUTE, { invoiceId });
	};

	const [handleCreateInvoiceFromJob, loading] = useOneAtATime(async (job: InvoiceableJob) => {
		setError(undefined);
		const errorType = getProgressInvoicingErrorType(job);
		if (errorType) return showErrorModal(errorType);
		const isBilledByVisit = job.billingType === BillingStrategy.VISIT_BASED;
		const [visit] = job.visits.nodes;
		if (isBilledByVisit && !(visit && job.visits.totalCount === 1)) {
			recordQuickCreate("Viewed visit selection from invoice quick create");
			open(VISIT_SELECT_ROUTE, { jobId: job.id, headerTitle: nameOf(job), leaveForm });
			return;
		}

		setJobId(job.id);
		let known: string[] | undefined;
		try {
			const before = await fetchInvoices(job.id);
			known = unanswered.current.get(job.id) ?? before;
			unanswered.current.delete(job.id);
			const earlier = before.find((id) => !known?.includes(id));
			if (earlier) return show(earlier);
			const rows = job.progressInvoicingSchedule?.scheduledInvoices.nodes;
			const row = rows?.find(({ invoice }) => !invoice);
			show(
				isBilledByVisit && visit
					? await handleInvoiceCreateFromVisits([visit.id], InvoiceOrigin.NEW_MOBILE)
					: await handleCreateFromJob(job.id, row?.id),
			);
		} catch (failure) {
			// The answer may have been lost after the service had made the invoice. Who can't look now looks
			// before the next attempt.
			if (known && isNetworkFailure(failure)) {
				unanswered.current.set(job.id, known);
				const now = await fetchInvoices(job.id).catch(() => []);
				const made = now.find((id) => !known?.includes(id));
				if (made) {
					unanswered.current.delete(job.id);
					return show(made);
				}
			}
			setError(failure as Error);
		}
	});
	return {
		handleCreateInvoiceFromJob,
		/** The job that is being billed. */
		billedJobId: loading ? jobId : undefined,
		error,
	};
}
