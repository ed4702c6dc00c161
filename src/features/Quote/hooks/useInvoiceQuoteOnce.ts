import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { useLocalErrorUpdaterContext } from "@/components/LoadAndError";
import { cancelledByUser } from "@/graphql/submit";
import { attemptsOnPhone } from "@/hooks/useSaveOnce";
import {
	findQuoteInvoices,
	type SeenState,
	type SourceState,
	useSaveFromSourceOnce,
	useSourceState,
} from "@/modules/MadeFrom";
import type { FormSubmitError } from "@/tessaline";
import { serviceNow } from "@/utils/network";
import { useQuoteGenerateInvoice } from "./useQuoteMutations";
import { useFreshQuote } from "./useQuoteQuery";

/** The service returns dates in whole seconds. */
const DATE_TOLERANCE_MS = 1000;

interface QuoteState extends SourceState {
	/** Invoices that were made later aren't in it. */
	checkedAt: Date;
}

/**
 * Invoices a quote once, even if other users invoice it too or a response is lost. Resolves to the invoice's id, or to
 * undefined if none was made. The user has then cancelled, or the screen's banner shows the error.
 */
export function useInvoiceQuoteOnce(
	quoteId: string,
): (seenState: SeenState) => Promise<string | undefined> {
	const onError = useLocalErrorUpdaterContext();
	const fetchQuote = useFreshQuote(quoteId);
	const { handleGenerateInvoiceFromQuote } = useQuoteGenerateInvoice(quoteId);
	const { askAboutChanges, findMadeRecords } = useSourceState("invoice", { quoteId });
	const apollo = useApolloClient();
	const findInvoices = (since: Date) => findQuoteInvoices(apollo, quoteId, since);
	const [openedAt] = useState(() => new Date());
	const invoiceOnce = useSaveFromSourceOnce<SeenState, { id: string }, QuoteState>(
		{
			async askAboutChanges(seenState) {
				const checkedAt = new Date(+serviceNow() - DATE_TOLERANCE_MS);
				const sourceState = await askAboutChanges(seenState);
				return { ...sourceState, checkedAt };
			},
			async findMadeRecords(stateBefore) {
				const madeRecords = await findMadeRecords();
				// If the quote was converted before the save, the user has been asked about that already.
				if (stateBefore?.convertedAt) return madeRecords;
				const invoices = await findInvoices(stateBefore?.checkedAt ?? openedAt);
				return [...madeRecords, ...invoices];
			},
			async save() {
				const { data } = await handleGenerateInvoiceFromQuote();
				if (!data.invoice) throw new Error("The service made no invoice");
				return data.invoice;
			},
			findCandidates: (_seenState, since) => findInvoices(since),
		},
		attemptsOnPhone(`invoiceOfQuote:${quoteId}`, () => undefined),
	);
	return async (seenState) => {
		onError(undefined);
		try {
			const invoice = await invoiceOnce(seenState, seenState.ids);
			return invoice.id;
		} catch (error) {
			if (error !== cancelledByUser) onError(error as FormSubmitError);
			return undefined;
		} finally {
			// Shows the quote's new state, even if another user has changed it.
			void fetchQuote().catch(() => undefined);
		}
	};
}
