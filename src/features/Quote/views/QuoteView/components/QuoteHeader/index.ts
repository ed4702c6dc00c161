export { QuoteHeader, quoteIcon } from "./QuoteHeader";
export { useKnownQuoteTitle } from "./useQuoteTitle";
