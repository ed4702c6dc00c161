export { PreReviewPromptLoader as PreReviewPrompt } from "./PreReviewPromptLoader";
