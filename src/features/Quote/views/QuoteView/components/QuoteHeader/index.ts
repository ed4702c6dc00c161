export { QuoteHeader, quoteIcon } from "./QuoteHeader";
export { useCachedQuoteTitle } from "./useQuoteTitle";
