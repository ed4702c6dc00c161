import { useLocalErrorUpdaterContext } from "@/components/LoadAndError";
import { QuoteStatusTypeEnum as Status } from "@/graphql/enums";
import { insistOnNewest } from "@/graphql/submit";
import { isNetworkFailure } from "@/utils/network";
import { useQuoteApprove, useQuoteArchive } from "./useQuoteMutations";
import { useFreshQuote } from "./useQuoteQuery";

type Payload = { userErrors: { message: string }[] } | null;

/**
 * Puts a quote into a status, and throws the reason when that isn't done for sure. A quote that others have
 * converted meanwhile stays so: it would offer to be billed again. The screen then shows what it is.
 */
function useStatusChange(
	quoteId: string,
	status: Status,
	send: () => Promise<Payload | undefined>,
): () => Promise<void> {
	const fetchQuote = useFreshQuote(quoteId);
	const isSettled = (quote: { quoteStatus: Status } | null | undefined) =>
		quote?.quoteStatus === status || quote?.quoteStatus === Status.CONVERTED;
	return async () => {
		if (isSettled(await insistOnNewest(fetchQuote))) return;
		try {
			const payload = await send();
			if (!payload) throw new Error();
			const [refusal] = payload.userErrors;
			if (refusal) throw new Error(refusal.message);
		} catch (error) {
			// The answer may have been lost after the service had done it.
			const found = isNetworkFailure(error) ? await fetchQuote().catch(() => undefined) : undefined;
			if (!isSettled(found)) throw error;
			return;
		}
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
	/** Answers whether it is done; if not, the quote's banner has the reason. */
	const told = (change: () => Promise<void>) => async (): Promise<boolean> => {
		onError(undefined);
		try {
			await change();
			return true;
		} catch (error) {
			onError(error as Error);
			return false;
		}
	};
	return { approve: told(approveOrThrow), archive: told(archive), approveOrThrow };
}
