import { gql, type TypedDocumentNode } from "@apollo/client";
import { useApolloClient, useMutation } from "@apollo/client/react";
import { useRef, useState } from "react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { ledElsewhere, useSaveOnce } from "@/hooks/useSaveOnce";
import { CollectSignatureObjects } from "@/navigation/routes";
import type { FormSubmitError } from "@/tessaline";
import { idsOf } from "@/utils/changeList";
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
	query JobSignatures($objectId: EncodedId!, $hasAmount: Boolean!) {
		record: job(id: $objectId) {
			id
			total @include(if: $hasAmount)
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
	query QuoteSignature($objectId: EncodedId!, $hasAmount: Boolean!) {
		record: quote(id: $objectId) {
			id
			amounts @include(if: $hasAmount) {
				total
			}
			signature {
				id
			}
		}
	}
`;

interface Signed {
	record: {
		total?: number | null;
		amounts?: { total: number };
		signatures?: { nodes: readonly { id: string }[] };
		signature?: { id: string } | null;
	} | null;
}

type Variables = { objectId: string; hasAmount: boolean };
const states: Record<CollectSignatureObjects, TypedDocumentNode<Signed, Variables>> = {
	[CollectSignatureObjects.JOB]: JOB_SIGNATURES,
	[CollectSignatureObjects.QUOTE]: QUOTE_SIGNATURE,
	// Its pad names no amount.
	[CollectSignatureObjects.INVOICE]: INVOICE_SIGNATURES as TypedDocumentNode<Signed, Variables>,
};

interface Options {
	signatureObject: CollectSignatureObjects;
	objectId: string;
	/** The amount that the client reads as he signs. */
	cost?: number;
	/** Hears that it is another one by now: nobody has signed that. */
	onOtherCost: (cost: number) => void;
}

/**
 * Saves a signature, a picture in a data URL, with what was signed. Rejects when it wasn't kept, or doesn't count
 * since the office has changed the amount meanwhile.
 */
export function useCollectSignature({ signatureObject, objectId, cost, onOtherCost }: Options) {
	const [send] = useMutation<unknown, SignatureVariables>(mutations[signatureObject]);
	const [error, setError] = useState<FormSubmitError>();
	const client = useApolloClient();
	const fetchState = async () => {
		const { data } = await client.query({
			query: states[signatureObject],
			variables: { objectId, hasAmount: cost !== undefined },
			fetchPolicy: "no-cache",
		});
		const { signature, signatures, total, amounts } = data?.record ?? {};
		const all = [...(signatures?.nodes ?? []), ...(signature ? [signature] : [])];
		return { ids: idsOf(all), cost: amounts?.total ?? total ?? undefined };
	};
	const newest = useRef<number>(undefined);
	const checkCost = (now: number | undefined) => {
		if (cost === undefined || now === undefined || now === cost) return;
		onOtherCost(now);
		throw ledElsewhere;
	};
	const saveOnce = useSaveOnce<string, unknown>({
		save: (signature) =>
			apolloFormSubmitPromise(() => send({ variables: { objectId, signature } })),
		async listBefore() {
			const state = await fetchState();
			newest.current = state.cost;
			return state.ids;
		},
		prepare: async () => checkCost(newest.current),
		findSaved: async (_signature, _since, before) =>
			(await fetchState()).ids.find((id) => !before.includes(id)),
	});

	async function saveSignature(signature: string): Promise<void> {
		setError(undefined);
		try {
			await saveOnce(signature);
			// It may have been changed while the signature was on its way.
			const state = cost === undefined ? undefined : await fetchState().catch(() => undefined);
			checkCost(state?.cost);
		} catch (failure) {
			if (failure !== ledElsewhere) setError(failure as FormSubmitError);
			throw failure;
		}
	}
	return { saveSignature, error };
}
