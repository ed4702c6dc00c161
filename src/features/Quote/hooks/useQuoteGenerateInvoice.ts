import { useMutation } from "@apollo/client/react";
import { useLocalErrorUpdaterContext } from "@/components/LoadAndError";
import { QuoteStatusTypeEnum } from "@/graphql/enums";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import { QUOTE_GENERATE_INVOICE } from "./mutations";
import { useFreshQuote } from "./useQuoteQuery";

export function useQuoteGenerateInvoice(quoteId: string) {
	const [generate, { loading }] = useMutation(QUOTE_GENERATE_INVOICE, {
		variables: { input: { quoteId } },
	});
	const handleGenerateInvoiceFromQuote = () => apolloFormSubmitPromise(() => generate());
	return { handleGenerateInvoiceFromQuote, loading };
}

/** Quotes of which nobody knows yet whether an invoice came of the last attempt. */
const unanswered = new Set<string>();

interface Outcome {
	/** None when the answer with it got lost. */
	invoiceId?: string;
}

/**
 * Bills a quote once, whichever answer gets lost. It answers nothing when there is no invoice; the screen's
 * banner has the reason then.
 */
export function useInvoiceQuoteOnce(quoteId: string): () => Promise<Outcome | undefined> {
	const onError = useLocalErrorUpdaterContext();
	const fetchQuote = useFreshQuote(quoteId);
	const { handleGenerateInvoiceFromQuote } = useQuoteGenerateInvoice(quoteId);

	/** A quote that was billed is converted. */
	const isBilled = async (): Promise<boolean> => {
		const quote = await fetchQuote();
		unanswered.delete(quoteId);
		return quote?.quoteStatus === QuoteStatusTypeEnum.CONVERTED;
	};

	return async () => {
		onError(undefined);
		try {
			if (unanswered.has(quoteId) && (await isBilled())) return {};
		} catch (error) {
			onError(error as Error);
			return undefined;
		}
		try {
			const { data } = await handleGenerateInvoiceFromQuote();
			void fetchQuote().catch(() => undefined);
			return { invoiceId: data.invoice?.id };
		} catch (failure) {
			const error = failure as FormSubmitError;
			if (error.errorType === FormSubmitErrorType.NetworkError) {
				unanswered.add(quoteId);
				if (await isBilled().catch(() => false)) return {};
			}
			onError(error);
			return undefined;
		}
	};
}
