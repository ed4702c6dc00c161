import { useIntl } from "react-intl";
import { useModalTitle } from "@/components/NavigationHeader";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";
import { useParams } from "@/navigation/routes";
import { useRefetchOnConnection } from "@/providers/NetInfo";
import { InvoiceQuickCreateInvoiceFromJob } from "./InvoiceQuickCreateInvoiceFromJob";
import { messages } from "./messages";
import {
	type InvoiceableJob,
	useClientInvoiceableJobsQuery,
} from "./useClientInvoiceableJobsQuery";
import { useCreateInvoiceFromJob } from "./useCreateInvoiceFromJob";
import { useFormattedJobListData } from "./useFormattedJobListData";

/** Lists a client's unbilled jobs. A press on a job makes its invoice. */
export function InvoiceQuickCreateInvoiceFromJobLoader() {
	const { formatMessage } = useIntl();
	useModalTitle(formatMessage(messages.invoiceCreateFromJob));
	const { clientId, showInvoice } = useParams("InvoiceQuickCreateInvoiceFromJob");
	const { data, error, loading, refetch } = useClientInvoiceableJobsQuery(clientId);
	useRefetchOnFocus({ refetch, hasResult: Boolean(data || error) });
	useRefetchOnConnection(refetch);

	const getJobName = ({ title, jobNumber }: InvoiceableJob) =>
		title || formatMessage(messages.jobNumber, { jobNumber });
	const invoiceCreation = useCreateInvoiceFromJob(getJobName, showInvoice);
	const createInvoice = async (job: InvoiceableJob) => {
		await invoiceCreation.handleCreateInvoiceFromJob(job);
		// Jobs that have been billed meanwhile aren't offered again.
		await refetch().catch(() => undefined);
	};
	const items = useFormattedJobListData({
		data,
		getJobName,
		billedJobId: invoiceCreation.billedJobId,
		onPress: (job) => void createInvoice(job),
	});
	return (
		<InvoiceQuickCreateInvoiceFromJob
			items={items}
			jobListQueryLoading={loading && !data}
			problem={{
				error: invoiceCreation.error ?? (data ? undefined : error),
				onRetry: data ? undefined : refetch,
			}}
		/>
	);
}
