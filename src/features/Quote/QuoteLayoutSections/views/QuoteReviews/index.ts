export { QuoteReviews } from "./QuoteReviews";
