import { startTransition, useCallback, useEffect, useRef } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { Carousel, type CarouselHandle } from "@/components/Carousel";
import { open, REQUEST_VIEW_ROUTE, VISIT_VIEW_ROUTE } from "@/navigation/routes";
import { alerts } from "@/platform/alerts";
import { useAuthorize } from "@/providers/Authorization";
import { buildThemedStyles, useFreeSpace } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { CardReplacement, NoVisits } from "./CardReplacement";
import { CreateJobItem } from "./CreateJobItem";
import { HomeScheduleItem } from "./HomeScheduleItem";
import { messages } from "./messages";
import { ScheduleHeader } from "./ScheduleHeader";
import type { ScheduleCard } from "./scheduleCards";
import { shouldDisplayJobFormIncompleteWarning } from "./titles";
import { useCardsWithQueuedForms } from "./useCardsWithQueuedForms";
import { useTrackingEvents } from "./useTrackingEvents";

interface Props {
	/** Sorted; undefined until loaded. */
	cards: readonly ScheduleCard[] | undefined;
	hasFailed: boolean;
	canViewSchedule: boolean;
	onRetry: () => Promise<unknown>;
	isOnMap: boolean;
	initialIndex: number;
	focusedId: string | undefined;
	onFocusCard: (card: ScheduleCard | undefined) => void;
}

/** How much of the neighbouring cards shows on either side. */
const VISIBLE_NEXT_CARD_PX = 40;

const createJobCard = <CreateJobItem />;

/** Today's cards in a row, below the day's revenue. */
export function HomeScheduleCarousel({ cards: loadedCards, isOnMap, ...props }: Props) {
	const cards = useCardsWithQueuedForms(loadedCards);
	const styles = useStyles();
	const { can } = useAuthorize();
	const renderCards = () => {
		if (cards?.length) return <CardCarousel {...props} cards={cards} />;
		if (cards && can("createJobs")) return <NoVisitsCarousel />;
		return (
			<View testID="scheduleCarouselCard" style={styles.alone}>
				<CardReplacement {...props} isLoaded={cards !== undefined} />
			</View>
		);
	};
	return (
		<View>
			<ScheduleHeader cards={cards} isLoading={!cards && !props.hasFailed} isOnMap={isOnMap} />
			{renderCards()}
		</View>
	);
}

const noVisits = [{ id: "empty" }];
const renderNoVisits = () => <NoVisits />;

function NoVisitsCarousel() {
	const { formatMessage } = useIntl();
	const { width } = useFreeSpace();
	return (
		<View testID="scheduleCarousel">
			<Carousel
				data={noVisits}
				renderItem={renderNoVisits}
				accessibilityLabel={formatMessage(messages.appointmentListAccessibilityLabel)}
				cardAlignment="center"
				manualCardWidth={width - 2 * VISIBLE_NEXT_CARD_PX}
				listFooterComponent={createJobCard}
			/>
		</View>
	);
}

function CardCarousel({
	cards,
	initialIndex,
	focusedId,
	onFocusCard,
}: Pick<Props, "initialIndex" | "focusedId" | "onFocusCard"> & { cards: readonly ScheduleCard[] }) {
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const { width } = useFreeSpace();
	const canCreateJobs = can("createJobs");
	const hasNextCard = cards.length > 1 || canCreateJobs;
	const carouselRef = useRef<CarouselHandle>(null);
	const { trackClickedVisitCard } = useTrackingEvents();
	const latestCardsRef = useLatest(cards);
	/** Two assessments of one request share an id: the visible one stays. */
	const visibleCard = useRef(cards[initialIndex]);

	useEffect(() => {
		if (!focusedId || visibleCard.current?.appointmentId === focusedId) return;
		const latestCards = latestCardsRef.current;
		const index = latestCards.findIndex(({ appointmentId }) => appointmentId === focusedId);
		if (index < 0) return;
		visibleCard.current = latestCards[index];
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
				manualCardWidth={hasNextCard ? width - 2 * VISIBLE_NEXT_CARD_PX : width - 28}
				listFooterComponent={canCreateJobs ? createJobCard : undefined}
				onVisibleItemChange={(card) => {
					visibleCard.current = card;
					// In a transition, so that the map doesn't delay the next swipe.
					startTransition(() => onFocusCard(card));
				}}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	alone: { paddingHorizontal: tokens["space-base"], paddingVertical: tokens["space-slim"] },
}));
