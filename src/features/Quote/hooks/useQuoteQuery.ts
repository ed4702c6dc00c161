import type { WatchQueryFetchPolicy } from "@apollo/client";
import { useLazyQuery, useQuery } from "@apollo/client/react";
import { useCallback } from "react";
import { useFetchNewest } from "@/hooks/useFetchNewest";
import { useQuotePermissions } from "@/modules/CreateSources";
import { useLatest } from "@/utils/useLatest";
import { withTimeout } from "@/utils/withTimeout";
import { QUOTE_QUERY } from "./documents";
import type { QuoteQuery } from "./documents.generated";

export type Quote = NonNullable<QuoteQuery["quote"]>;

/** What the user may see of a quote. Mutations use the same variables, so that their responses fit the cache. */
export function useQuoteIncludeFlags() {
	const { showPricing, readRequests, readJobs } = useQuotePermissions();
	return { canViewPricing: showPricing, canViewRequests: readRequests, canViewJobs: readJobs };
}

/** Returns a function, since some callers know the quote only later. */
function useGetQuoteVariables() {
	const includeFlags = useQuoteIncludeFlags();
	const { readNotes } = useQuotePermissions().notesPermissions;
	return (quoteId: string, approvedLineItems = false) => ({
		quoteId,
		canViewQuoteNotes: readNotes,
		...includeFlags,
		approvedLineItems,
	});
}

/** A quote with everything that its screens show, or only with the line items that the client chose. */
export function useQuoteQuery(
	quoteId = "",
	fetchPolicy: WatchQueryFetchPolicy = "cache-first",
	skip = false,
	approvedLineItems = false,
) {
	const getVariables = useGetQuoteVariables();
	const { data, error, loading, refetch } = useQuery(QUOTE_QUERY, {
		variables: getVariables(quoteId, approvedLineItems),
		fetchPolicy,
		skip: skip || !quoteId,
	});
	return { data, error, loading, refetch };
}

/** The same query for a quote that is chosen later. */
export function useQuoteLazyQuery(fetchPolicy: WatchQueryFetchPolicy = "cache-first") {
	const getVariables = useGetQuoteVariables();
	const [runQuery, { data, loading, error }] = useLazyQuery(QUOTE_QUERY, { fetchPolicy });
	const fetchQuote = (quoteId: string, approvedLineItems = false) =>
		runQuery({ variables: getVariables(quoteId, approvedLineItems) });
	return { fetchQuote, data, loading, error };
}

/** Fetches the quote again for all screens that show it. */
export function useFreshQuote(quoteId: string): () => Promise<Quote | null | undefined> {
	const getVariables = useGetQuoteVariables();
	const fetchQuery = useFetchNewest(QUOTE_QUERY, getVariables(quoteId));
	return useCallback(async () => {
		const data = await fetchQuery();
		return data?.quote;
	}, [fetchQuery]);
}

const SIGNATURE_TIMEOUT_MS = 5000;

/**
 * Whether the client has signed the quote by now, who may have it open too. Without a response in time, the quote on the
 * screen decides.
 */
export function useHasQuoteSignature({
	id,
	signature,
}: {
	id: string;
	signature?: object | null;
}): (timeoutMs?: number) => Promise<boolean> {
	const fetchQuote = useFreshQuote(id);
	const latestSignatureRef = useLatest(signature);
	return useCallback(
		async (timeoutMs = SIGNATURE_TIMEOUT_MS) => {
			const quote = await withTimeout(fetchQuote(), timeoutMs).catch(() => undefined);
			return Boolean(quote ? quote.signature : latestSignatureRef.current);
		},
		[fetchQuote],
	);
}
