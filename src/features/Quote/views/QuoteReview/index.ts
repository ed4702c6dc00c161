export { QuoteReview } from "./QuoteReview";
