import { gql, type TypedDocumentNode } from "@apollo/client";
import { useApolloClient, useMutation } from "@apollo/client/react";
import { useEffect, useRef, useState } from "react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { useSaveOnce } from "@/hooks/useSaveOnce";
import { CollectSignatureObjects } from "@/navigation/routes";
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

/** A quote has one signature: a second attempt takes the place of the first. */
const lists = {
	[CollectSignatureObjects.JOB]: JOB_SIGNATURES,
	[CollectSignatureObjects.QUOTE]: undefined,
	[CollectSignatureObjects.INVOICE]: INVOICE_SIGNATURES,
};

/** Answers a function that says whether a signature has been added since the screen opened. */
function useFindNewSignature(signatureObject: CollectSignatureObjects, objectId: string) {
	const client = useApolloClient();
	const earlier = useRef<Promise<string[] | undefined>>(undefined);
	const list = async () => {
		const query = lists[signatureObject];
		if (!query) return undefined;
		const variables = { objectId };
		const { data } = await client.query({ query, variables, fetchPolicy: "no-cache" });
		return data?.record?.signatures.nodes.map(({ id }) => id);
	};
	// biome-ignore lint/correctness/useExhaustiveDependencies: once, before anything is signed
	useEffect(() => {
		earlier.current = list().catch(() => undefined);
	}, []);
	return async () => {
		const known = await earlier.current;
		if (!known) return false;
		return Boolean((await list())?.some((id) => !known.includes(id)));
	};
}

/** Saves a signature, a picture in a data URL, with what was signed. Rejects when it wasn't kept. */
export function useCollectSignature(signatureObject: CollectSignatureObjects, objectId: string) {
	const [send, { loading, error }] = useMutation<unknown, SignatureVariables>(
		mutations[signatureObject],
	);
	const [refusal, setRefusal] = useState<{ message: string }>();
	const findNewSignature = useFindNewSignature(signatureObject, objectId);
	const saveOnce = useSaveOnce<string, unknown>({
		save: (signature) =>
			apolloFormSubmitPromise(() => send({ variables: { objectId, signature } })),
		findSaved: findNewSignature,
	});

	async function saveSignature(signature: string): Promise<void> {
		setRefusal(undefined);
		try {
			await saveOnce(signature);
		} catch (failure) {
			const { userErrors } = failure as { userErrors?: Record<string, string> };
			if (userErrors) setRefusal({ message: Object.values(userErrors).join("\n") });
			throw failure;
		}
	}
	return { saveSignature, loading, error: refusal ?? error };
}
