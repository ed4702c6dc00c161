import { gql, type TypedDocumentNode } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useState } from "react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { CollectSignatureObjects } from "@/navigation/routes";
import type {
	InvoiceCollectSignatureMutation,
	InvoiceCollectSignatureMutationVariables,
	JobCollectSignatureMutation,
	JobCollectSignatureMutationVariables,
	QuoteCollectSignatureMutation,
	QuoteCollectSignatureMutationVariables,
} from "./useCollectSignature.generated";

export const JOB_SIGNATURE_ADD: TypedDocumentNode<
	JobCollectSignatureMutation,
	JobCollectSignatureMutationVariables
> = gql`
	mutation jobCollectSignature($objectId: EncodedId!, $signature: String!) {
		data: jobCollectSignature(jobId: $objectId, input: { rawImage: $signature }) {
			data: job {
				id
				signatures {
					nodes {
						id
						imageUrl
					}
				}
			}
			userErrors {
				message
				path
			}
		}
	}
`;

export const QUOTE_SIGNATURE_ADD: TypedDocumentNode<
	QuoteCollectSignatureMutation,
	QuoteCollectSignatureMutationVariables
> = gql`
	mutation quoteCollectSignature($objectId: EncodedId!, $signature: String!) {
		data: quoteCollectSignature(quoteId: $objectId, input: { rawImage: $signature }) {
			data: quote {
				id
				signature {
					id
					imageUrl
				}
			}
			userErrors {
				message
				path
			}
		}
	}
`;

export const INVOICE_SIGNATURE_ADD: TypedDocumentNode<
	InvoiceCollectSignatureMutation,
	InvoiceCollectSignatureMutationVariables
> = gql`
	mutation invoiceCollectSignature($objectId: EncodedId!, $signature: String!) {
		data: invoiceCollectSignature(invoiceId: $objectId, input: { rawImage: $signature }) {
			data: invoice {
				id
				signatures {
					nodes {
						id
						imageUrl
					}
				}
			}
			userErrors {
				message
				path
			}
		}
	}
`;

type SignatureVariables = JobCollectSignatureMutationVariables;

const mutations: Record<CollectSignatureObjects, TypedDocumentNode<unknown, SignatureVariables>> = {
	[CollectSignatureObjects.JOB]: JOB_SIGNATURE_ADD,
	[CollectSignatureObjects.QUOTE]: QUOTE_SIGNATURE_ADD,
	[CollectSignatureObjects.INVOICE]: INVOICE_SIGNATURE_ADD,
};

/** Saves a signature, a picture in a data URL, with what was signed. Rejects when it wasn't kept. */
export function useCollectSignature(signatureObject: CollectSignatureObjects, objectId: string) {
	const [send, { loading, error }] = useMutation<unknown, SignatureVariables>(
		mutations[signatureObject],
	);
	const [refusal, setRefusal] = useState<{ message: string }>();

	async function saveSignature(signature: string): Promise<void> {
		setRefusal(undefined);
		try {
			await apolloFormSubmitPromise(() => send({ variables: { objectId, signature } }));
		} catch (failure) {
			const { userErrors } = failure as { userErrors?: Record<string, string> };
			if (userErrors) setRefusal({ message: Object.values(userErrors).join("\n") });
			throw failure;
		}
	}
	return { saveSignature, loading, error: refusal ?? error };
}
