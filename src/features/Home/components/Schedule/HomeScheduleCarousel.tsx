import { startTransition, useCallback, useEffect, useRef } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { Carousel, type CarouselHandle } from "@/components/Carousel";
import { open, REQUEST_VIEW_ROUTE, VISIT_VIEW_ROUTE } from "@/navigation/routes";
import { alerts } from "@/platform/alerts";
import { useAuthorize } from "@/providers/Authorization";
import { useUserContext } from "@/providers/User";
import { Button, buildThemedStyles, useFreeSpace } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { CreateJobItem } from "./CreateJobItem";
import { HomeScheduleItem } from "./HomeScheduleItem";
import { MessageCard, ScheduleGlimmer } from "./MessageCard";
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
	onChoose: (card: ScheduleCard | undefined) => void;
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

function NoVisits() {
	const { formatMessage } = useIntl();
	return (
		<MessageCard
			testID="noVisitsScheduledCard"
			text={formatMessage(messages.noVisitsScheduledText)}
		/>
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

function CardReplacement({
	isLoaded,
	hasFailed,
	canViewSchedule,
	onRetry,
}: Pick<Props, "hasFailed" | "canViewSchedule" | "onRetry"> & { isLoaded: boolean }) {
	const { formatMessage } = useIntl();
	const isUserLoaded = useUserContext().user.id !== undefined;
	// Right after sign-in, the rights aren't known yet.
	if (!isUserLoaded) return <ScheduleGlimmer />;
	if (!canViewSchedule)
		return <MessageCard text={formatMessage(messages.permissionErrorMessage)} />;
	if (hasFailed)
		return (
			<MessageCard text={formatMessage(messages.couldNotLoad)}>
				<Button
					label={formatMessage(messages.tryAgain)}
					size="small"
					type="tertiary"
					fullWidth={false}
					// The card itself reports a failure.
					onPress={() => void onRetry().catch(() => undefined)}
				/>
			</MessageCard>
		);
	return isLoaded ? <NoVisits /> : <ScheduleGlimmer />;
}

function CardCarousel({
	cards,
	initialIndex,
	focusedId,
	onChoose,
}: Pick<Props, "initialIndex" | "focusedId" | "onChoose"> & { cards: readonly ScheduleCard[] }) {
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const { width } = useFreeSpace();
	const carousel = useRef<CarouselHandle>(null);
	const { trackClickedVisitCard } = useTrackingEvents();
	const latestCardsRef = useLatest(cards);
	/** Two assessments of one request share an id: the visible one stays. */
	const visibleCard = useRef(cards[initialIndex]);

	useEffect(() => {
		if (!focusedId || visibleCard.current?.appointmentId === focusedId) return;
		const index = latestCardsRef.current.findIndex(
			({ appointmentId }) => appointmentId === focusedId,
		);
		if (index < 0) return;
		visibleCard.current = latestCardsRef.current[index];
		carousel.current?.scrollToIndex({ index });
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
				ref={carousel}
				data={cards}
				renderItem={renderItem}
				accessibilityLabel={formatMessage(messages.appointmentListAccessibilityLabel)}
				initialScrollIndex={initialIndex}
				cardAlignment="center"
				manualCardWidth={
					cards.length > 1 || can("createJobs") ? width - 2 * VISIBLE_NEXT_CARD_PX : width - 28
				}
				listFooterComponent={can("createJobs") ? createJobCard : undefined}
				onVisibleItemChange={(card) => {
					visibleCard.current = card;
					// In a transition, so that the map doesn't delay the next swipe.
					startTransition(() => onChoose(card));
				}}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	alone: { paddingHorizontal: tokens["space-base"], paddingVertical: tokens["space-slim"] },
}));
