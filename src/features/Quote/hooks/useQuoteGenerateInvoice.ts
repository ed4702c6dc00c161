import { useMutation } from "@apollo/client/react";
import { useLocalErrorUpdaterContext } from "@/components/LoadAndError";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { attemptsOnPhone, ledElsewhere } from "@/hooks/useSaveOnce";
import { type Begun, useMadeFrom, useMakeOnce } from "@/modules/MadeFrom";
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
	const { askFirst, findAll } = useMadeFrom("invoice", { quoteId });
	const billOnce = useMakeOnce<Begun, { id: string }>(
		{
			findAll,
			prepare: askFirst,
			async save() {
				const { data } = await handleGenerateInvoiceFromQuote();
				if (!data.invoice) throw new Error("The service made no invoice");
				return data.invoice;
			},
			findAlike: async (_, since) =>
				(await findAll(since)).filter(({ type }) => type === "invoice"),
		},
		attemptsOnPhone(`invoiceOfQuote:${quoteId}`, () => undefined),
	);
	return async (begun) => {
		onError(undefined);
		try {
			return (await billOnce(begun, begun.jobIds)).id;
		} catch (error) {
			if (error !== ledElsewhere) onError(error as FormSubmitError);
			return undefined;
		} finally {
			// The screen shows what has become of the quote, whoever has done it.
			void fetchQuote().catch(() => undefined);
		}
	};
}
