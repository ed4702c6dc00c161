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
import { Header } from "./Header";
import { HomeScheduleItem } from "./HomeScheduleItem";
import { messages } from "./messages";
import { PlainItem, ScheduleGlimmer } from "./PlainItem";
import type { ScheduleCard } from "./scheduleCards";
import { shouldDisplayJobFormIncompleteWarning } from "./titles";
import { useTrackingEvents } from "./useTrackingEvents";
import { useWithWaitingForms } from "./useWithWaitingForms";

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
const NEXT_CARD = 40;

const createJobItem = <CreateJobItem />;

/** Today's cards in a row, below the day's revenue. */
export function HomeScheduleCarousel({ cards: known, isOnMap, ...props }: Props) {
	const cards = useWithWaitingForms(known);
	const styles = useStyles();
	const { can } = useAuthorize();
	const row = () => {
		if (cards?.length) return <Cards {...props} cards={cards} />;
		if (cards && can("createJobs")) return <NoVisitsAndNewJob />;
		return (
			<View testID="scheduleCarouselCard" style={styles.alone}>
				<NoCards {...props} isKnown={cards !== undefined} />
			</View>
		);
	};
	return (
		<View>
			<Header cards={cards} isLoading={!cards && !props.hasFailed} isOnMap={isOnMap} />
			{row()}
		</View>
	);
}

function NoVisits() {
	const { formatMessage } = useIntl();
	return (
		<PlainItem
			testID="noVisitsScheduledCard"
			text={formatMessage(messages.noVisitsScheduledText)}
		/>
	);
}

const noVisits = [{ id: "empty" }];
const renderNoVisits = () => <NoVisits />;

function NoVisitsAndNewJob() {
	const { formatMessage } = useIntl();
	const { width } = useFreeSpace();
	return (
		<View testID="scheduleCarousel">
			<Carousel
				data={noVisits}
				renderItem={renderNoVisits}
				accessibilityLabel={formatMessage(messages.appointmentListAccessibilityLabel)}
				cardAlignment="center"
				manualCardWidth={width - 2 * NEXT_CARD}
				listFooterComponent={createJobItem}
			/>
		</View>
	);
}

function NoCards({
	isKnown,
	hasFailed,
	canViewSchedule,
	onRetry,
}: Pick<Props, "hasFailed" | "canViewSchedule" | "onRetry"> & { isKnown: boolean }) {
	const { formatMessage } = useIntl();
	const isPersonKnown = useUserContext().user.id !== undefined;
	// Right after sign-in, the rights aren't known yet.
	if (!isPersonKnown) return <ScheduleGlimmer />;
	if (!canViewSchedule) return <PlainItem text={formatMessage(messages.permissionErrorMessage)} />;
	if (hasFailed)
		return (
			<PlainItem text={formatMessage(messages.couldNotLoad)}>
				<Button
					label={formatMessage(messages.tryAgain)}
					size="small"
					type="tertiary"
					fullWidth={false}
					// The card itself reports a failure.
					onPress={() => void onRetry().catch(() => undefined)}
				/>
			</PlainItem>
		);
	return isKnown ? <NoVisits /> : <ScheduleGlimmer />;
}

function Cards({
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
	const latest = useLatest(cards);
	/** Two assessments of one request share an id: the visible one stays. */
	const inView = useRef(cards[initialIndex]);

	useEffect(() => {
		if (!focusedId || inView.current?.appointmentId === focusedId) return;
		const index = latest.current.findIndex(({ appointmentId }) => appointmentId === focusedId);
		if (index < 0) return;
		inView.current = latest.current[index];
		carousel.current?.scrollToIndex({ index });
	}, [focusedId]);

	const press = useCallback(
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
		(card: ScheduleCard) => <HomeScheduleItem card={card} onPress={press} />,
		[press],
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
				manualCardWidth={cards.length > 1 || can("createJobs") ? width - 2 * NEXT_CARD : width - 28}
				listFooterComponent={can("createJobs") ? createJobItem : undefined}
				onVisibleItemChange={(card) => {
					inView.current = card;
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
