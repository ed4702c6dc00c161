import { useIntl } from "react-intl";
import { useModalTitle } from "@/components/NavigationHeader";
import { useParams } from "@/navigation/routes";
import { reviewsHasContent } from "../../sectionContent";
import { messages } from "./messages";
import { ReviewsEdit } from "./ReviewsEdit";

export function QuoteReviews() {
	const { formatMessage } = useIntl();
	const params = useParams("QuoteReviews");
	const hasContent = reviewsHasContent(params.content);
	useModalTitle(formatMessage(hasContent ? messages.editReviews : messages.addReviews));
	return <ReviewsEdit {...params} />;
}
