export { QUOTE_QUERY } from "./documents";
export * from "./useQuoteMutations";
export {
	type Quote,
	useFreshQuote,
	useIsSigned,
	useQuoteLazyQuery,
	useQuoteQuery,
} from "./useQuoteQuery";
export { useQuoteStatusChanges } from "./useQuoteStatusChange";
