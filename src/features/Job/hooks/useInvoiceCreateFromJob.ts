import { gql, type TypedDocumentNode } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { InvoiceOrigin } from "@/graphql/enums";
import type {
	InvoiceCreateFromJobMutation,
	InvoiceCreateFromJobMutationVariables,
} from "./useInvoiceCreateFromJob.generated";

export const CREATE_INVOICE_FROM_JOB: TypedDocumentNode<
	InvoiceCreateFromJobMutation,
	InvoiceCreateFromJobMutationVariables
> = gql`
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

/** The service said no: there is no invoice, for sure. */
export class InvoiceRefusal extends Error {}

/** Bills a job, or one row of its payment schedule. It answers the new invoice's id, or throws why there is none. */
export function useInvoiceCreateFromJob() {
	const [create, { loading }] = useMutation(CREATE_INVOICE_FROM_JOB);
	const handleCreateFromJob = async (jobId: string, scheduledInvoiceId?: string) => {
		const { data } = await create({
			variables: { jobId, origin: InvoiceOrigin.NEW_MOBILE, scheduledInvoiceId },
		});
		const { invoice, userErrors = [] } = data?.data ?? {};
		if (userErrors[0]) throw new InvoiceRefusal(userErrors[0].message);
		if (!invoice) throw new Error();
		return invoice.id;
	};
	return { handleCreateFromJob, loading };
}
