import { startTransition, useCallback, useEffect, useRef } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { Carousel, type CarouselHandle } from "@/components/Carousel";
import { open, REQUEST_VIEW_ROUTE, VISIT_VIEW_ROUTE } from "@/navigation/routes";
import { alerts } from "@/platform/alerts";
import { useAuthorize } from "@/providers/Authorization";
import { useFreeSpace } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { CreateJobItem } from "./CreateJobItem";
import { HomeScheduleItem } from "./HomeScheduleItem";
import { messages } from "./messages";
import type { ScheduleCard } from "./scheduleCards";
import { shouldDisplayJobFormIncompleteWarning } from "./titles";
import { useTrackingEvents } from "./useTrackingEvents";

/** How much of the neighbouring cards shows on either side. */
export const VISIBLE_NEXT_CARD_PX = 40;
/** On either side of a card without a neighbour. */
const SINGLE_CARD_MARGIN_PX = 14;

const createJobCard = <CreateJobItem />;

interface Props {
	/** In order. */
	cards: readonly ScheduleCard[];
	initialIndex: number;
	focusedId: string | undefined;
	/** Gets no card if the one for a new job is in view. */
	onFocusCard: (card: ScheduleCard | undefined) => void;
}

/** A row of cards. It follows the focused appointment, and focuses the card to which the user swipes. */
export function CardCarousel({ cards, initialIndex, focusedId, onFocusCard }: Props) {
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const { width } = useFreeSpace();
	const canCreateJobs = can("createJobs");
	const hasNextCard = cards.length > 1 || canCreateJobs;
	const cardMargin = hasNextCard ? VISIBLE_NEXT_CARD_PX : SINGLE_CARD_MARGIN_PX;
	const carouselRef = useRef<CarouselHandle>(null);
	const { trackClickedVisitCard } = useTrackingEvents();
	const latestCardsRef = useLatest(cards);
	const visibleCardRef = useRef(cards[initialIndex]);

	useEffect(() => {
		if (!focusedId) return;
		// Two assessments of one request share an id: the visible one stays in view.
		if (visibleCardRef.current?.appointmentId === focusedId) return;
		const latestCards = latestCardsRef.current;
		const index = latestCards.findIndex(({ appointmentId }) => appointmentId === focusedId);
		if (index === -1) return;
		visibleCardRef.current = latestCards[index];
		carouselRef.current?.scrollToIndex({ index });
	}, [focusedId]);

	const openCard = useCallback(
		(card: ScheduleCard) => {
			if (card.typename === "visit") open(VISIT_VIEW_ROUTE, { visitId: card.id });
			else if (card.requestId) open(REQUEST_VIEW_ROUTE, { requestId: card.requestId });
			else alerts.alert(formatMessage(messages.permissionErrorMessage));
			trackClickedVisitCard({
				warningText: shouldDisplayJobFormIncompleteWarning(card) ? "Job form incomplete" : "",
			});
		},
		[trackClickedVisitCard, formatMessage],
	);
	const renderItem = useCallback(
		(card: ScheduleCard) => <HomeScheduleItem card={card} onPress={openCard} />,
		[openCard],
	);
	return (
		<View testID="scheduleCarousel">
			<Carousel
				ref={carouselRef}
				data={cards}
				renderItem={renderItem}
				accessibilityLabel={formatMessage(messages.appointmentListAccessibilityLabel)}
				initialScrollIndex={initialIndex}
				cardAlignment="center"
				manualCardWidth={width - 2 * cardMargin}
				listFooterComponent={canCreateJobs ? createJobCard : undefined}
				onVisibleItemChange={(card) => {
					visibleCardRef.current = card;
					// In a transition, so that the map doesn't delay the next swipe.
					startTransition(() => onFocusCard(card));
				}}
			/>
		</View>
	);
}
