import { gql } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { InvoiceOrigin } from "@/graphql/enums";
import { createRecord } from "@/graphql/submit";
import type { InvoiceCreateFromJobDocument } from "./useInvoiceCreateFromJob.generated";

export const CREATE_INVOICE_FROM_JOB: InvoiceCreateFromJobDocument = gql`
	mutation InvoiceCreateFromJob(
		$jobId: EncodedId!
		$origin: InvoiceOrigin!
		$scheduledInvoiceId: EncodedId
	) {
		data: invoiceCreateFromJob(
			jobId: $jobId
			origin: $origin
			scheduledInvoiceId: $scheduledInvoiceId
		) {
			invoice {
				id
			}
			userErrors {
				path
				message
			}
		}
	}
`;

/** Bills a job, or one instalment, and returns the new invoice's id. Rejects with a `FormSubmitError`. */
export function useInvoiceCreateFromJob() {
	const apollo = useApolloClient();
	const handleCreateFromJob = async (jobId: string, scheduledInvoiceId?: string) => {
		const variables = { jobId, origin: InvoiceOrigin.NEW_MOBILE, scheduledInvoiceId };
		const invoice = await createRecord(apollo, CREATE_INVOICE_FROM_JOB, variables, "invoice");
		return invoice.id;
	};
	return { handleCreateFromJob };
}
