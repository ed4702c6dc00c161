import { QUOTES_COUNT_QUERY } from "@/graphql/documents/counts";
import { useSampleOffer } from "@/hooks/useSampleData";

export const usePrefillAndSend = (hasSource: boolean) =>
	useSampleOffer(QUOTES_COUNT_QUERY, ({ quotes }) => quotes.totalCount, hasSource);
