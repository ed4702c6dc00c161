import { gql, type TypedDocumentNode } from "@apollo/client";
import { useApolloClient, useMutation } from "@apollo/client/react";
import { useRef, useState } from "react";
import { apolloFormSubmitPromise, cancelledByUser } from "@/graphql/submit";
import { hasTotalChanged, lastSeenTotals } from "@/hooks/useQuoteTotalCheck";
import { useSaveOnce } from "@/hooks/useSaveOnce";
import { CollectSignatureObjects } from "@/navigation/routes";
import type { FormSubmitError } from "@/tessaline";
import { idsOf } from "@/utils/mergeListChanges";
import { isSameDrawing } from "@/utils/sameDrawing";
import { retryRead } from "@/utils/unconfirmedRequests";
import type {
	InvoiceCollectSignatureDocument,
	InvoiceSignaturesDocument,
	JobCollectSignatureDocument,
	JobSignaturesDocument,
	QuoteCollectSignatureDocument,
	QuoteRemoveSignatureDocument,
	QuoteSignatureDocument,
} from "./useCollectSignature.generated";

export const JOB_SIGNATURE_ADD: JobCollectSignatureDocument = gql`
	mutation jobCollectSignature($objectId: EncodedId!, $signature: String!, $hasAmount: Boolean!) {
		data: jobCollectSignature(jobId: $objectId, input: { rawImage: $signature }) {
			data: job {
				id
				total @include(if: $hasAmount)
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

export const QUOTE_SIGNATURE_ADD: QuoteCollectSignatureDocument = gql`
	mutation quoteCollectSignature($objectId: EncodedId!, $signature: String!, $hasAmount: Boolean!) {
		data: quoteCollectSignature(quoteId: $objectId, input: { rawImage: $signature }) {
			data: quote {
				id
				amounts @include(if: $hasAmount) {
					total
				}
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

export const INVOICE_SIGNATURE_ADD: InvoiceCollectSignatureDocument = gql`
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

/** Any edit removes the signature, even one that changes nothing. */
const QUOTE_SIGNATURE_REMOVE: QuoteRemoveSignatureDocument = gql`
	mutation QuoteRemoveSignature($objectId: EncodedId!) {
		data: quoteEdit(quoteId: $objectId, attributes: {}) {
			quote {
				id
				signature {
					id
				}
			}
			userErrors {
				message
				path
			}
		}
	}
`;

const JOB_SIGNATURES: JobSignaturesDocument = gql`
	query JobSignatures($objectId: EncodedId!, $hasAmount: Boolean!) {
		record: job(id: $objectId) {
			id
			total @include(if: $hasAmount)
			signatures {
				nodes {
					id
					imageUrl
				}
			}
		}
	}
`;

const INVOICE_SIGNATURES: InvoiceSignaturesDocument = gql`
	query InvoiceSignatures($objectId: EncodedId!) {
		record: invoice(id: $objectId) {
			id
			signatures {
				nodes {
					id
					imageUrl
				}
			}
		}
	}
`;

/** A quote has one signature: a new one replaces it. */
const QUOTE_SIGNATURE: QuoteSignatureDocument = gql`
	query QuoteSignature($objectId: EncodedId!, $hasAmount: Boolean!) {
		record: quote(id: $objectId) {
			id
			amounts @include(if: $hasAmount) {
				total
			}
			signature {
				id
				imageUrl
			}
		}
	}
`;

interface Signature {
	id: string;
	imageUrl: string;
}
interface Signed {
	total?: number | null;
	amounts?: { total: number };
	signatures?: { nodes: readonly Signature[] };
	signature?: Signature | null;
}

type Variables = { objectId: string; hasAmount: boolean };
type Query = TypedDocumentNode<{ record: Signed | null }, Variables>;
type Mutation = TypedDocumentNode<
	{ data: { data: Signed | null } },
	Variables & { signature: string }
>;
const documents: Record<CollectSignatureObjects, { state: Query; add: Mutation }> = {
	[CollectSignatureObjects.JOB]: { state: JOB_SIGNATURES, add: JOB_SIGNATURE_ADD },
	[CollectSignatureObjects.QUOTE]: { state: QUOTE_SIGNATURE, add: QUOTE_SIGNATURE_ADD },
	// The pad for an invoice's signature shows no amount.
	[CollectSignatureObjects.INVOICE]: {
		state: INVOICE_SIGNATURES as Query,
		add: INVOICE_SIGNATURE_ADD as Mutation,
	},
};

const stateOf = ({ signature, signatures, total, amounts }: Signed) => ({
	all: [...(signatures?.nodes ?? []), ...(signature ? [signature] : [])],
	cost: amounts?.total ?? total ?? undefined,
});
type State = ReturnType<typeof stateOf>;

interface Options {
	signatureObject: CollectSignatureObjects;
	objectId: string;
	/** The amount that the client sees while signing. */
	cost?: number;
	/** Called when the amount has changed: the signature doesn't cover it. */
	onOtherCost: (cost: number) => void;
}

/**
 * Saves a signature (a picture as data URL) with what was signed. Rejects if it wasn't saved, or doesn't count
 * because the amount has changed meanwhile.
 */
export function useCollectSignature({ signatureObject, objectId, cost, onOtherCost }: Options) {
	const { state, add } = documents[signatureObject];
	const [send] = useMutation(add);
	const [error, setError] = useState<FormSubmitError>();
	const client = useApolloClient();
	const variables = { objectId, hasAmount: cost !== undefined };
	const fetchState = async () => {
		const { data } = await client.query({ query: state, variables, fetchPolicy: "no-cache" });
		return stateOf(data?.record ?? {});
	};
	const newest = useRef<number>(undefined);
	const isQuote = signatureObject === CollectSignatureObjects.QUOTE;
	const checkCost = (now: number | undefined) => {
		if (!hasTotalChanged(cost, now)) return;
		if (isQuote) lastSeenTotals.set(objectId, now);
		onOtherCost(now);
		throw cancelledByUser;
	};
	/** Keeps the signature if others have had the new amount signed by now. */
	const takeOff = (signed: State) =>
		retryRead(async () => {
			const { all } = await fetchState();
			if (!all.some(({ id }) => idsOf(signed.all).includes(id))) return;
			const mutation = QUOTE_SIGNATURE_REMOVE;
			await apolloFormSubmitPromise(() => client.mutate({ mutation, variables: { objectId } }));
		});
	const saveOnce = useSaveOnce<string, State>({
		async save(signature) {
			const answer = await apolloFormSubmitPromise(() =>
				send({ variables: { ...variables, signature } }),
			);
			return stateOf(answer.data.data ?? {});
		},
		async listExistingIds() {
			const state = await fetchState();
			newest.current = state.cost;
			return idsOf(state.all);
		},
		prepare: async () => checkCost(newest.current),
		/** A colleague may have collected another one meanwhile: in doubt the client signs again. */
		async findSaved(signature, _, before) {
			const state = await fetchState();
			for (const { id, imageUrl } of state.all) {
				const isOwn = () => isSameDrawing(imageUrl, signature).catch(() => false);
				if (!before.includes(id) && (await isOwn())) return state;
			}
			return undefined;
		},
	});

	async function saveSignature(signature: string): Promise<void> {
		setError(undefined);
		try {
			const signed = await saveOnce(signature);
			// The amount may have changed while the signature was being sent.
			if (isQuote && hasTotalChanged(cost, signed.cost)) await takeOff(signed).catch(setError);
			checkCost(signed.cost);
		} catch (failure) {
			if (failure !== cancelledByUser) setError(failure as FormSubmitError);
			throw failure;
		}
	}
	return { saveSignature, error };
}
