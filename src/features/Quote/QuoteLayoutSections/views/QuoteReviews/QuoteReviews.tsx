import { useIntl } from "react-intl";
import { reviewsHasContent } from "../../sectionContent";
import { useSectionScreen } from "../../useSectionScreen";
import { messages } from "./messages";
import { ReviewsEdit } from "./ReviewsEdit";

export function QuoteReviews() {
	const { formatMessage } = useIntl();
	const params = useSectionScreen<"QuoteReviews">((content) =>
		formatMessage(reviewsHasContent(content) ? messages.editReviews : messages.addReviews),
	);
	return <ReviewsEdit {...params} />;
}
