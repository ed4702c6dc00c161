export { AppReviewProvider } from "./AppReviewProvider";
