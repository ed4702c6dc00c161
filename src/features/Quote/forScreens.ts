/** For lazily loaded screens, unlike `index.ts`, which is loaded when the app starts. */
export { countNewQuote, quoteSaving } from "./views/QuoteCreate/useQuoteCreate";
