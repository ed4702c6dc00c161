import { useMemo } from "react";
import { screenTarget, useScreensWithCurrentData } from "@/hooks/useScreensWithCurrentData";
import { QUOTE_REVIEWS_ROUTE } from "@/navigation/routes";
import { applyOrder, idsOf, mergeListChanges } from "@/utils/mergeListChanges";
import { useHasQuoteSignature } from "../hooks/useQuoteQuery";
import { QUOTE_REVIEWS_CREATE, QUOTE_REVIEWS_DELETE, QUOTE_REVIEWS_EDIT } from "./mutations";
import {
	getReviewsContent,
	MAX_REVIEWS,
	type QuoteWithSections,
	type ReviewsSectionContent,
	reviewsHasContent,
} from "./sectionContent";
import { useIsSectionVisible } from "./useIsSectionVisible";
import { useSectionMutations } from "./useSectionMutations";

/** The reviews that a saved quote shows, and their editor. */
export function useQuoteReviews(quote: QuoteWithSections) {
	const { id: quoteId, layoutSections } = quote;
	const hasQuoteSignature = useHasQuoteSignature(quote);
	const reviewsSection = layoutSections?.reviewsSection ?? null;
	const reviewsContent = useMemo(() => getReviewsContent({ reviewsSection }), [reviewsSection]);
	const showReviewsSection = useIsSectionVisible(reviewsHasContent(reviewsContent), ["wip"]);
	const { saveSection, deleteSection } = useSectionMutations(quoteId, {
		createMutation: QUOTE_REVIEWS_CREATE,
		editMutation: QUOTE_REVIEWS_EDIT,
		deleteMutation: QUOTE_REVIEWS_DELETE,
	});

	const saveReviews = ({ reviews }: ReviewsSectionContent, before?: ReviewsSectionContent) =>
		saveSection((sections) => {
			const currentIds = idsOf(getReviewsContent(sections).reviews);
			const selectedIds = idsOf(reviews);
			const mergedIds = mergeListChanges(currentIds, idsOf(before?.reviews), selectedIds);
			// If another user has selected reviews too and there are too many now, those of this save are kept.
			const reviewIds = applyOrder(mergedIds.slice(-MAX_REVIEWS), selectedIds);
			return { isStored: Boolean(sections?.reviewsSection?.id), input: { reviewIds } };
		});

	const { navigateToReviewsEdit } = useScreensWithCurrentData({
		navigateToReviewsEdit: () =>
			screenTarget(QUOTE_REVIEWS_ROUTE, {
				record: quoteId,
				content: reviewsContent,
				onSave: saveReviews,
				onDelete: deleteSection,
				hasQuoteSignature,
			}),
	});
	return {
		reviewsContent,
		showReviewsSection,
		navigateToReviewsEdit,
		handleDelete: deleteSection,
	};
}
