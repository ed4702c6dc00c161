import { gql, type TypedDocumentNode } from "@apollo/client";
import { useApolloClient, useMutation } from "@apollo/client/react";
import { useState } from "react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { useIdsBefore, useSaveOnce } from "@/hooks/useSaveOnce";
import { CollectSignatureObjects } from "@/navigation/routes";
import type { FormSubmitError } from "@/tessaline";
import type {
	InvoiceCollectSignatureMutation,
	InvoiceCollectSignatureMutationVariables,
	InvoiceSignaturesQuery,
	InvoiceSignaturesQueryVariables,
	JobCollectSignatureMutation,
	JobCollectSignatureMutationVariables,
	JobSignaturesQuery,
	JobSignaturesQueryVariables,
	QuoteCollectSignatureMutation,
	QuoteCollectSignatureMutationVariables,
	QuoteSignatureQuery,
	QuoteSignatureQueryVariables,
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

const JOB_SIGNATURES: TypedDocumentNode<JobSignaturesQuery, JobSignaturesQueryVariables> = gql`
	query JobSignatures($objectId: EncodedId!) {
		record: job(id: $objectId) {
			id
			signatures {
				nodes {
					id
				}
			}
		}
	}
`;

const INVOICE_SIGNATURES: TypedDocumentNode<
	InvoiceSignaturesQuery,
	InvoiceSignaturesQueryVariables
> = gql`
	query InvoiceSignatures($objectId: EncodedId!) {
		record: invoice(id: $objectId) {
			id
			signatures {
				nodes {
					id
				}
			}
		}
	}
`;

/** A quote has one signature: a new one takes the place of the first. */
const QUOTE_SIGNATURE: TypedDocumentNode<QuoteSignatureQuery, QuoteSignatureQueryVariables> = gql`
	query QuoteSignature($objectId: EncodedId!) {
		record: quote(id: $objectId) {
			id
			signature {
				id
			}
		}
	}
`;

interface Signed {
	record: {
		signatures?: { nodes: readonly { id: string }[] };
		signature?: { id: string } | null;
	} | null;
}

const lists: Record<CollectSignatureObjects, TypedDocumentNode<Signed, { objectId: string }>> = {
	[CollectSignatureObjects.JOB]: JOB_SIGNATURES,
	[CollectSignatureObjects.QUOTE]: QUOTE_SIGNATURE,
	[CollectSignatureObjects.INVOICE]: INVOICE_SIGNATURES,
};

/** Saves a signature, a picture in a data URL, with what was signed. Rejects when it wasn't kept. */
export function useCollectSignature(signatureObject: CollectSignatureObjects, objectId: string) {
	const [send] = useMutation<unknown, SignatureVariables>(mutations[signatureObject]);
	const [error, setError] = useState<FormSubmitError>();
	const client = useApolloClient();
	const list = async () => {
		const query = lists[signatureObject];
		const { data } = await client.query({
			query,
			variables: { objectId },
			fetchPolicy: "no-cache",
		});
		const { signature, signatures } = data?.record ?? {};
		return [...(signatures?.nodes ?? []), ...(signature ? [signature] : [])].map(({ id }) => id);
	};
	const saveOnce = useSaveOnce<string, unknown>({
		save: (signature) =>
			apolloFormSubmitPromise(() => send({ variables: { objectId, signature } })),
		listBefore: useIdsBefore(list),
		findSaved: async (_signature, _since, before) =>
			(await list()).find((id) => !before.includes(id)),
	});

	async function saveSignature(signature: string): Promise<void> {
		setError(undefined);
		try {
			await saveOnce(signature);
		} catch (failure) {
			setError(failure as FormSubmitError);
			throw failure;
		}
	}
	return { saveSignature, error };
}
