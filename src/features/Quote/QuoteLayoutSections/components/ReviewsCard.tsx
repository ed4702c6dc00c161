import { useIntl } from "react-intl";
import { type ReviewsSectionContent, reviewsHasContent } from "../sectionContent";
import { messages } from "./messages";
import { QuoteReview } from "./QuoteReview";
import { SectionCard, type SectionCardProps } from "./SectionCard";

interface ReviewsCardProps extends SectionCardProps {
	content: ReviewsSectionContent;
}

/** Reviews of other clients, shown on a quote. */
export function ReviewsCard({ content, ...cardProps }: ReviewsCardProps) {
	const { formatMessage } = useIntl();
	return (
		<SectionCard
			{...cardProps}
			title={formatMessage(messages.reviewsLabel)}
			label="REVIEWS_CARD"
			hasContent={reviewsHasContent(content)}
		>
			{content.reviews.map((review) => (
				<QuoteReview key={review.id} review={review} />
			))}
		</SectionCard>
	);
}
