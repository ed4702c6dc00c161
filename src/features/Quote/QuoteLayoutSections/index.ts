export { FilesCard } from "./components/FilesCard";
export { IntroductionCard } from "./components/IntroductionCard";
export { ReviewsCard } from "./components/ReviewsCard";
export * from "./sectionContent";
export {
	useQuoteAttachments,
	useQuoteFiles,
	useQuoteImages,
	useQuoteIntroduction,
	useQuoteReviews,
} from "./useQuoteSections";
export { useReviews } from "./useReviews";
