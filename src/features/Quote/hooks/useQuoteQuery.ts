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

/** What the user may see of a quote. Mutations use the same variables, so that their answers fit the cache. */
export function useQuoteIncludeFlags() {
	const { showPricing, readRequests, readJobs } = useQuotePermissions();
	return { canViewPricing: showPricing, canViewRequests: readRequests, canViewJobs: readJobs };
}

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
	const variables = useGetQuoteVariables()(quoteId, approvedLineItems);
	const { data, error, loading, refetch } = useQuery(QUOTE_QUERY, {
		variables,
		fetchPolicy,
		skip: skip || !quoteId,
	});
	return { data, error, loading, refetch };
}

/** The same query for a quote that is chosen later. */
export function useQuoteLazyQuery(fetchPolicy: WatchQueryFetchPolicy = "cache-first") {
	const variablesFor = useGetQuoteVariables();
	const [run, { data, loading, error }] = useLazyQuery(QUOTE_QUERY, { fetchPolicy });
	const fetchQuote = (quoteId: string, approvedLineItems = false) =>
		run({ variables: variablesFor(quoteId, approvedLineItems) });
	return { fetchQuote, data, loading, error };
}

/** Fetches the quote again for all screens that show it. */
export function useFreshQuote(quoteId: string): () => Promise<Quote | null | undefined> {
	const fetch = useFetchNewest(QUOTE_QUERY, useGetQuoteVariables()(quoteId));
	return useCallback(async () => (await fetch())?.quote, [fetch]);
}

/**
 * Whether the client has signed the quote by now, who may have it open too. Without an answer in time, the quote on the
 * screen decides.
 */
export function useHasQuoteSignature({
	id,
	signature,
}: {
	id: string;
	signature?: object | null;
}): (patience?: number) => Promise<boolean> {
	const fetchQuote = useFreshQuote(id);
	const shown = useLatest(signature);
	return useCallback(
		async (patience = 5000) => {
			const quote = await withTimeout(fetchQuote(), patience).catch(() => undefined);
			return Boolean(quote ? quote.signature : shown.current);
		},
		[fetchQuote],
	);
}
