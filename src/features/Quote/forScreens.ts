/** For screens that load later: the app reads `index.ts` when it starts. */
export { countNewQuote, quoteSaving } from "./views/QuoteCreate/useQuoteCreate";
