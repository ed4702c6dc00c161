export { FilesCard } from "./components/FilesCard";
export { IntroductionCard } from "./components/IntroductionCard";
export { ReviewsCard } from "./components/ReviewsCard";
export * from "./sectionContent";
export { useQuoteAttachments, useQuoteFiles, useQuoteImages } from "./useQuoteFiles";
export { useQuoteIntroduction } from "./useQuoteIntroduction";
export { useQuoteReviews } from "./useQuoteReviews";
export { useReviews } from "./useReviews";
