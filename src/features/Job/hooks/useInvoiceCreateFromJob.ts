import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { InvoiceOrigin } from "@/graphql/enums";
import { apolloFormSubmitPromise } from "@/graphql/submit";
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
	const [create] = useMutation(CREATE_INVOICE_FROM_JOB);
	const handleCreateFromJob = async (jobId: string, scheduledInvoiceId?: string) => {
		const variables = { jobId, origin: InvoiceOrigin.NEW_MOBILE, scheduledInvoiceId };
		const { data } = await apolloFormSubmitPromise(() => create({ variables }));
		if (!data?.invoice) throw new Error("The service made no invoice");
		return data.invoice.id;
	};
	return { handleCreateFromJob };
}
