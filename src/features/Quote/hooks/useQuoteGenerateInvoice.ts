import { useMutation } from "@apollo/client/react";
import { useLocalErrorUpdaterContext } from "@/components/LoadAndError";
import { QuoteStatusTypeEnum } from "@/graphql/enums";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { attemptsOnPhone, useSaveOnce } from "@/hooks/useSaveOnce";
import type { FormSubmitError } from "@/tessaline";
import { QUOTE_GENERATE_INVOICE } from "./mutations";
import { useFreshQuote } from "./useQuoteQuery";

export function useQuoteGenerateInvoice(quoteId: string) {
	const [generate, { loading }] = useMutation(QUOTE_GENERATE_INVOICE, {
		variables: { input: { quoteId } },
	});
	const handleGenerateInvoiceFromQuote = () => apolloFormSubmitPromise(() => generate());
	return { handleGenerateInvoiceFromQuote, loading };
}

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
	const billOnce = useSaveOnce<undefined, Outcome>(
		{
			async save() {
				const { data } = await handleGenerateInvoiceFromQuote();
				void fetchQuote().catch(() => undefined);
				return { invoiceId: data.invoice?.id };
			},
			// A quote that was billed is converted.
			findSaved: async () =>
				(await fetchQuote())?.quoteStatus === QuoteStatusTypeEnum.CONVERTED ? {} : undefined,
		},
		attemptsOnPhone(`invoiceOfQuote:${quoteId}`),
	);
	return async () => {
		onError(undefined);
		try {
			return await billOnce(undefined);
		} catch (error) {
			onError(error as FormSubmitError);
			return undefined;
		}
	};
}
