export { QuoteCreateLoader as QuoteCreate } from "./QuoteCreateLoader";
