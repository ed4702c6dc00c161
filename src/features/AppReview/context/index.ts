export { AppReviewContext } from "./AppReviewContext";
export { AppReviewProvider } from "./AppReviewProvider";
