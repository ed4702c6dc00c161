import { useIntl } from "react-intl";
import { type ReviewsSectionContent, reviewsHasContent } from "../sectionContent";
import { messages } from "./messages";
import { QuoteReview } from "./QuoteReview";
import { SectionCard, type SectionCardProps } from "./SectionCard";

interface ReviewsCardProps extends SectionCardProps {
	content: ReviewsSectionContent;
}

/** Reviews of other clients, shown on a quote. */
export const ReviewsCard = ({ content, ...card }: ReviewsCardProps) => (
	<SectionCard
		{...card}
		title={useIntl().formatMessage(messages.reviewsLabel)}
		label="REVIEWS_CARD"
		hasContent={reviewsHasContent(content)}
	>
		{content.reviews.map((review) => (
			<QuoteReview key={review.id} review={review} />
		))}
	</SectionCard>
);
