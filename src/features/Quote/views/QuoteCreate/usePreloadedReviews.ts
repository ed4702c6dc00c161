import { MAX_REVIEWS, type ReviewsSectionContent, useReviews } from "../../QuoteLayoutSections";
import { useSectionsTreatment } from "./useSectionsTreatment";

/** The best reviews, which a new quote shows by default. */
export function usePreloadedReviews() {
	const hasReviewsSection = useSectionsTreatment() === "wip";
	// Without the section, the form doesn't wait for the reviews, and their errors don't matter.
	const { reviews, reviewsLoading, reviewsError, hasLoaded, refetch } = useReviews({
		skip: !hasReviewsSection,
	});
	const praisingReviews = reviews.filter(({ comment, rating }) => comment && (rating ?? 0) > 3);
	const preloadedReviews: ReviewsSectionContent = {
		reviews: praisingReviews.slice(0, MAX_REVIEWS),
	};
	const areReviewsKnown = !hasReviewsSection || hasLoaded;
	return {
		preloadedReviews,
		/** The form waits while this is undefined. */
		data: areReviewsKnown ? preloadedReviews : undefined,
		loading: reviewsLoading,
		error: reviewsError,
		refetch,
	};
}
