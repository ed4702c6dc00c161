import { useLocalErrorUpdaterContext } from "@/components/LoadAndError";
import { QuoteStatusTypeEnum } from "@/graphql/enums";
import { isNetworkFailure } from "@/utils/network";
import { useQuoteApprove, useQuoteArchive } from "./useQuoteMutations";
import { useFreshQuote } from "./useQuoteQuery";

type Payload = { userErrors: { message: string }[] } | null;

/**
 * Puts a quote into a status. The answer says whether it is there for sure; if not, the screen's banner has
 * the reason.
 */
function useStatusChange(
	quoteId: string,
	status: QuoteStatusTypeEnum,
	send: () => Promise<Payload | undefined>,
): () => Promise<boolean> {
	const onError = useLocalErrorUpdaterContext();
	const fetchQuote = useFreshQuote(quoteId);
	return async () => {
		onError(undefined);
		try {
			const payload = await send();
			if (!payload) throw new Error();
			const [refusal] = payload.userErrors;
			if (refusal) throw new Error(refusal.message);
		} catch (error) {
			// The answer may have been lost after the service had done it.
			const found = isNetworkFailure(error) ? await fetchQuote().catch(() => undefined) : undefined;
			if (found?.quoteStatus === status) return true;
			onError(error as Error);
			return false;
		}
		// The screen may have begun to fetch the quote before, and would show that older answer.
		void fetchQuote().catch(() => undefined);
		return true;
	};
}

export function useQuoteStatusChanges(quoteId: string) {
	const { handleApproveQuote } = useQuoteApprove(quoteId);
	const { handleArchiveQuote } = useQuoteArchive(quoteId);
	return {
		approve: useStatusChange(
			quoteId,
			QuoteStatusTypeEnum.APPROVED,
			async () => (await handleApproveQuote()).data?.quoteApprove,
		),
		archive: useStatusChange(
			quoteId,
			QuoteStatusTypeEnum.ARCHIVED,
			async () => (await handleArchiveQuote()).data?.quoteArchive,
		),
	};
}
