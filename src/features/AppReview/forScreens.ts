export { PreReviewPrompt } from "./views/PreReviewPrompt";
