export { QUOTE_QUERY } from "./documents";
export * from "./useQuoteMutations";
export {
	type Quote,
	useFreshQuote,
	useHasQuoteSignature,
	useQuoteLazyQuery,
	useQuoteQuery,
} from "./useQuoteQuery";
export { useQuoteStatusChanges } from "./useQuoteStatusChanges";
