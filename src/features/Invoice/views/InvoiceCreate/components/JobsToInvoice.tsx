import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useEffect } from "react";
import { useIntl } from "react-intl";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";
import { INVOICE_QUICK_CREATE_INVOICE_FROM_JOB_ROUTE, open } from "@/navigation/routes";
import { useAuthorize } from "@/providers/Authorization";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { Button, Card, Content, Text } from "@/tessaline";
import { trackQuickCreate } from "../../../utils/trackQuickCreate";
import { useWatchInvoice } from "../formState";
import { messages } from "../messages";
import type { InvoiceOfJob } from "../params";
import type { InvoiceableJobCountDocument } from "./JobsToInvoice.generated";

const INVOICEABLE_JOB_COUNT_QUERY: InvoiceableJobCountDocument = gql`
	query InvoiceableJobCount($clientId: EncodedId!) {
		client(id: $clientId) {
			id
			jobs(filter: { onlyInvoiceable: true }) {
				totalCount
			}
		}
	}
`;

interface JobsToInvoiceProps {
	/** Shows an invoice that was made from a job. */
	showInvoice: (invoice: InvoiceOfJob) => void;
}

/** Tells that the client has unbilled jobs, from which an invoice can be made directly. */
export function JobsToInvoice({ showInvoice }: JobsToInvoiceProps) {
	const { flagEnabled } = useFlags();
	const { can } = useAuthorize();
	const [client, jobId, visitIds] = useWatchInvoice({
		name: ["selectedClient", "jobId", "visitIds"],
	});
	const isFeatureAvailable = flagEnabled(FLAGS.InvoiceQuickCreateInvoiceFromJob) && can("viewJobs");
	const isInvoiceOfJob = Boolean(jobId || visitIds?.length);
	const clientId = isFeatureAvailable && !isInvoiceOfJob ? client?.id : undefined;
	const { data, error, refetch } = useQuery(INVOICEABLE_JOB_COUNT_QUERY, {
		variables: { clientId: clientId ?? "" },
		fetchPolicy: "network-only",
		skip: !clientId,
	});
	useRefetchOnFocus({ refetch, hasResult: Boolean(clientId && (data || error)) });
	const jobCount = clientId ? (data?.client?.jobs.totalCount ?? 0) : 0;
	if (!clientId || !jobCount) return null;
	return <JobsCard clientId={clientId} jobCount={jobCount} showInvoice={showInvoice} />;
}

interface JobsCardProps extends JobsToInvoiceProps {
	clientId: string;
	jobCount: number;
}

function JobsCard({ clientId, jobCount, showInvoice }: JobsCardProps) {
	const { formatMessage } = useIntl();
	useEffect(() => trackQuickCreate("Viewed generate invoice from job CTA"), []);
	return (
		<Card>
			<Content>
				<Text emphasis="strong">
					{formatMessage(
						jobCount === 1 ? messages.invoiceFromSingularJobTitle : messages.invoiceFromJobTitle,
						{ count: jobCount },
					)}
				</Text>
				<Button
					type="secondary"
					label={formatMessage(messages.invoiceFromJobButton)}
					onPress={() => {
						trackQuickCreate("Viewed job selection from invoice quick create");
						open(INVOICE_QUICK_CREATE_INVOICE_FROM_JOB_ROUTE, { clientId, showInvoice });
					}}
				/>
			</Content>
		</Card>
	);
}
