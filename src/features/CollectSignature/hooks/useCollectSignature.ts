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
import { QUOTE_SIGNATURE_REMOVE } from "./documents";
import { getSignatureState, type SignatureState, signatureDocuments } from "./signatureState";

interface Options {
	signatureObject: CollectSignatureObjects;
	objectId: string;
	/** The amount that the client sees while signing. */
	cost?: number;
	/** Called when the amount has changed: the signature doesn't cover it. */
	onOtherCost: (newCost: number) => void;
}

/**
 * Saves a signature (a picture as data URL) with what was signed. Rejects if it wasn't saved, or doesn't count
 * because the amount has changed meanwhile.
 */
export function useCollectSignature({ signatureObject, objectId, cost, onOtherCost }: Options) {
	const client = useApolloClient();
	const { query, addMutation } = signatureDocuments[signatureObject];
	const [addSignature] = useMutation(addMutation);
	const [error, setError] = useState<FormSubmitError>();
	/** The record's amount just before the signature is sent. */
	const costBeforeSendingRef = useRef<number>(undefined);
	const isQuote = signatureObject === CollectSignatureObjects.QUOTE;
	const variables = { objectId, hasAmount: cost !== undefined };

	const fetchState = async (): Promise<SignatureState> => {
		const { data } = await client.query({ query, variables, fetchPolicy: "no-cache" });
		return getSignatureState(data?.record);
	};

	const rejectChangedCost = (currentCost: number | undefined): void => {
		if (!hasTotalChanged(cost, currentCost)) return;
		if (isQuote) lastSeenTotals.set(objectId, currentCost);
		onOtherCost(currentCost);
		throw cancelledByUser;
	};

	/** A signature that has replaced this one meanwhile stays: it was given for the new amount. */
	const removeQuoteSignature = (signedState: SignatureState): Promise<void> =>
		retryRead(async () => {
			const signedIds = idsOf(signedState.signatures);
			const { signatures } = await fetchState();
			if (!signatures.some(({ id }) => signedIds.includes(id))) return;
			await apolloFormSubmitPromise(() =>
				client.mutate({ mutation: QUOTE_SIGNATURE_REMOVE, variables: { objectId } }),
			);
		});

	const saveOnce = useSaveOnce<string, SignatureState>({
		async save(signature) {
			const response = await apolloFormSubmitPromise(() =>
				addSignature({ variables: { ...variables, signature } }),
			);
			return getSignatureState(response.data.data);
		},
		async listExistingIds() {
			const state = await fetchState();
			costBeforeSendingRef.current = state.cost;
			return idsOf(state.signatures);
		},
		prepare: async () => rejectChangedCost(costBeforeSendingRef.current),
		/** Compares the drawings, since a colleague may have collected a signature too. In doubt the client signs again. */
		async findSaved(signature, _since, existingIds) {
			const state = await fetchState();
			for (const { id, imageUrl } of state.signatures) {
				if (existingIds.includes(id)) continue;
				const isSame = await isSameDrawing(imageUrl, signature).catch(() => false);
				if (isSame) return state;
			}
			return undefined;
		},
	});

	async function saveSignature(signature: string): Promise<void> {
		setError(undefined);
		try {
			const signedState = await saveOnce(signature);
			// The amount may have changed while the signature was being sent.
			if (isQuote && hasTotalChanged(cost, signedState.cost))
				await removeQuoteSignature(signedState).catch(setError);
			rejectChangedCost(signedState.cost);
		} catch (failure) {
			if (failure !== cancelledByUser) setError(failure as FormSubmitError);
			throw failure;
		}
	}
	return { saveSignature, error };
}
