import { useIntl } from "react-intl";
import { View } from "react-native";
import { Carousel } from "@/components/Carousel";
import { useAuthorize } from "@/providers/Authorization";
import { buildThemedStyles, useFreeSpace } from "@/tessaline";
import { CardCarousel, VISIBLE_NEXT_CARD_PX } from "./CardCarousel";
import { CardReplacement, NoVisits } from "./CardReplacement";
import { CreateJobItem } from "./CreateJobItem";
import { messages } from "./messages";
import { ScheduleHeader } from "./ScheduleHeader";
import type { ScheduleCard } from "./scheduleCards";
import { useCardsWithQueuedForms } from "./useCardsWithQueuedForms";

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
			<View testID="scheduleCarouselCard" style={styles.singleCard}>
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

const noVisitsItems = [{ id: "empty" }];
const renderNoVisits = () => <NoVisits />;

/** Says that there are no visits today, and offers to create a job. */
function NoVisitsCarousel() {
	const { formatMessage } = useIntl();
	const { width } = useFreeSpace();
	return (
		<View testID="scheduleCarousel">
			<Carousel
				data={noVisitsItems}
				renderItem={renderNoVisits}
				accessibilityLabel={formatMessage(messages.appointmentListAccessibilityLabel)}
				cardAlignment="center"
				manualCardWidth={width - 2 * VISIBLE_NEXT_CARD_PX}
				listFooterComponent={createJobCard}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	singleCard: { paddingHorizontal: tokens["space-base"], paddingVertical: tokens["space-slim"] },
}));
