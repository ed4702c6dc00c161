import { useMutation } from "@apollo/client/react";
import { useRef } from "react";
import { useLocalErrorUpdaterContext } from "@/components/LoadAndError";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { attemptsOnPhone, ledElsewhere, useSaveOnce } from "@/hooks/useSaveOnce";
import { type Begun, useMadeFrom } from "@/modules/MadeFrom";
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

/**
 * Bills a quote once, whoever else does and whichever answer gets lost, and answers the invoice's id. It answers
 * nothing when none was made: the person has read why, or the screen's banner says it.
 */
export function useInvoiceQuoteOnce(
	quoteId: string,
): (begun: Begun) => Promise<string | undefined> {
	const onError = useLocalErrorUpdaterContext();
	const fetchQuote = useFreshQuote(quoteId);
	const { handleGenerateInvoiceFromQuote } = useQuoteGenerateInvoice(quoteId);
	const { askFirst, tellOfTwins, findInvoice } = useMadeFrom("invoice", { quoteId });
	const outcome = useRef({ known: [] as readonly string[], isLate: true });
	const billOnce = useSaveOnce<Begun, string>(
		{
			async prepare(begun) {
				outcome.current.known = await askFirst(begun);
			},
			async save() {
				const { data } = await handleGenerateInvoiceFromQuote();
				if (!data.invoice) throw new Error("The service made no invoice");
				outcome.current.isLate = false;
				return data.invoice.id;
			},
			findSaved: (_, since) => findInvoice(since),
		},
		attemptsOnPhone(`invoiceOfQuote:${quoteId}`, () => undefined),
	);
	return async (begun) => {
		onError(undefined);
		outcome.current = { known: begun.jobIds, isLate: true };
		try {
			const invoiceId = await billOnce(begun);
			void tellOfTwins(invoiceId, outcome.current);
			return invoiceId;
		} catch (error) {
			if (error !== ledElsewhere) onError(error as FormSubmitError);
			return undefined;
		} finally {
			// The screen shows what has become of the quote, whoever has done it.
			void fetchQuote().catch(() => undefined);
		}
	};
}
