import { useLocalErrorUpdaterContext } from "@/components/LoadAndError";
import { QuoteStatusTypeEnum as Status } from "@/graphql/enums";
import { apolloFormSubmitPromise, insistOnNewest } from "@/graphql/submit";
import { useReadTotal } from "@/hooks/useReadTotal";
import { ledElsewhere, sendOnce } from "@/hooks/useSaveOnce";
import { useQuoteApprove, useQuoteArchive } from "./useQuoteMutations";
import { type Quote, useFreshQuote } from "./useQuoteQuery";

type Change = { quote: State | null; userErrors: { message: string }[] } | null | undefined;
type State = Pick<Quote, "quoteStatus" | "amounts">;

/**
 * Puts a quote into a status, and rejects as a form's save does when that isn't done for sure. A quote that others
 * have converted meanwhile stays so: it would offer to be billed again. The screen then shows what it is.
 */
function useStatusChange(
	quoteId: string,
	status: Status,
	send: () => Promise<Change>,
): () => Promise<void> {
	const fetchQuote = useFreshQuote(quoteId);
	const { askAboutTotal, tellOfTotal } = useReadTotal();
	const isSettled = ({ quoteStatus }: State) =>
		quoteStatus === status || quoteStatus === Status.CONVERTED;
	const isAboutTotal = status === Status.APPROVED;
	return async () => {
		let quote: State;
		do {
			quote = await insistOnNewest(fetchQuote);
			if (isSettled(quote)) return;
		} while (isAboutTotal && (await askAboutTotal(quoteId, quote.amounts?.total)));
		const done = await sendOnce<State | null>(
			async () => {
				const answer = await apolloFormSubmitPromise(async () => {
					const data = await send();
					return { data: data && { data } };
				});
				return answer.data.quote;
			},
			async () => {
				const found = await fetchQuote();
				return found && isSettled(found) && found;
			},
		);
		if (isAboutTotal) tellOfTotal(quoteId, done?.amounts?.total);
		// The screen may have begun to fetch the quote before, and would show that older answer.
		void fetchQuote().catch(() => undefined);
	};
}

export function useQuoteStatusChanges(quoteId: string) {
	const onError = useLocalErrorUpdaterContext();
	const { handleApproveQuote } = useQuoteApprove(quoteId);
	const { handleArchiveQuote } = useQuoteArchive(quoteId);
	const approveOrThrow = useStatusChange(
		quoteId,
		Status.APPROVED,
		async () => (await handleApproveQuote()).data?.quoteApprove,
	);
	const archive = useStatusChange(
		quoteId,
		Status.ARCHIVED,
		async () => (await handleArchiveQuote()).data?.quoteArchive,
	);
	/** Answers whether it is done; if not, the person has decided so, or the quote's banner has the reason. */
	const told = (change: () => Promise<void>) => async (): Promise<boolean> => {
		onError(undefined);
		try {
			await change();
			return true;
		} catch (error) {
			if (error !== ledElsewhere) onError(error as Error);
			return false;
		}
	};
	return { approve: told(approveOrThrow), archive: told(archive), approveOrThrow };
}
