/*
 * Puts the benefit slides into a carousel and passes it `transitionToHome` as the step that
 * follows the last slide.
 */
import { FullCarousel, FullCarouselProvider } from "@/components/FullCarousel";
import { ROUND3_SOURCE } from "./analytics";
import {
	AutoCommsQuotingSlide,
	CoreValuesSlide,
	JobDetailsSlide,
	NotificationsSlide,
	QuotingSlide,
} from "./slides";
import { useHomeTransition } from "./useHomeTransition";

/**
 * Created once, outside the component, so the elements stay the same between renders. The carousel
 * gets them in this order. Each needs the source, or its view goes unrecorded.
 */
const slides = [
	<CoreValuesSlide key="core values" source={ROUND3_SOURCE} />,
	<QuotingSlide key="quoting" source={ROUND3_SOURCE} />,
	<AutoCommsQuotingSlide key="messages" source={ROUND3_SOURCE} />,
	<JobDetailsSlide key="job details" source={ROUND3_SOURCE} />,
	<NotificationsSlide key="notifications" source={ROUND3_SOURCE} />,
];

/** Shows a new owner in five slides what the app does for the business. */
export function NewBenefitsOnboarding() {
	const { transitionToHome } = useHomeTransition();
	return (
		<FullCarouselProvider>
			<FullCarousel slides={slides} onSlidesEnd={transitionToHome} />
		</FullCarouselProvider>
	);
}
