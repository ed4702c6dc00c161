import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useMemo } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { Carousel } from "@/components/Carousel";
import { BriskoPaymentsDiscoverCard, MarketingCard } from "@/components/MarketingCard";
import { CallToActionName, useCallToAction } from "@/hooks/useCallToAction";
import { BRISKO_PAYMENTS_HOME_ROUTE, open } from "@/navigation/routes";
import { buildThemedStyles, Heading, IconButton, useFreeSpace } from "@/tessaline";
import { BRISKO_HOME } from "@/utils/links";
import { openExternalUrl } from "@/utils/openExternalUrl";
import { CARD_SET, MarketingCardId, pageCards } from "./marketingCards";
import { messages } from "./messages";
import { useDismissedState } from "./useDismissedState";
import { useTrackingEvents } from "./useTrackingEvents";

const MAX_CARD_WIDTH_PX = 400;
/** On narrower screens, the margins and the visible part of the next card. */
const SPACE_BESIDE_CARD_PX = 52;

const paymentsCard = { id: MarketingCardId.BriskoPaymentsDiscover } as const;
type MarketingCardData = typeof paymentsCard | (typeof pageCards)[number];

const renderCard = (card: MarketingCardData) => <DiscoverCard card={card} />;

/** Promotes other features until the user dismisses it. */
export function ProductMarketing() {
	const [isDismissed, dismiss] = useDismissedState(CARD_SET);
	return isDismissed ? null : <MarketingCarousel onDismiss={dismiss} />;
}

function MarketingCarousel({ onDismiss }: { onDismiss: () => void }) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { width } = useFreeSpace();
	const { shouldShow, fetchCTAData } = useCallToAction(
		CallToActionName.BRISKO_PAYMENTS_DISCOVER_CARD_CTA,
	);
	useFocusEffect(
		useCallback(() => {
			void fetchCTAData();
		}, [fetchCTAData]),
	);
	const cards = useMemo(
		(): MarketingCardData[] => (shouldShow ? [paymentsCard, ...pageCards] : [...pageCards]),
		[shouldShow],
	);
	return (
		<View style={styles.band}>
			<View style={styles.heading} testID="productMarketingHeader">
				<View style={styles.title}>
					<Heading>{formatMessage(messages.productMarketingHeading)}</Heading>
				</View>
				<IconButton
					name="cross"
					color="interactiveSubtle"
					accessibilityLabel={formatMessage(
						messages.productMarketingDismissButtonAccessibilityLabel,
					)}
					testID="productMarketingDismissButton"
					onPress={onDismiss}
				/>
			</View>
			<View testID="productMarketingCarousel">
				<Carousel
					// Remounts for a new first card, so that it is in view.
					key={cards[0]?.id}
					data={cards}
					renderItem={renderCard}
					accessibilityLabel={formatMessage(messages.productMarketingListAccessibilityLabel)}
					manualCardWidth={Math.min(width - SPACE_BESIDE_CARD_PX, MAX_CARD_WIDTH_PX)}
				/>
			</View>
		</View>
	);
}

function DiscoverCard({ card }: { card: MarketingCardData }) {
	const { formatMessage } = useIntl();
	const { trackClickedProductMarketingCTA } = useTrackingEvents();
	if (card.id === MarketingCardId.BriskoPaymentsDiscover)
		return (
			<BriskoPaymentsDiscoverCard
				onPress={() => {
					trackClickedProductMarketingCTA({ name: card.id });
					open(BRISKO_PAYMENTS_HOME_ROUTE);
				}}
			/>
		);
	const { id, targetUrl, title, description, ctaText, accessibilityLabel, ...pictureProps } = card;
	const addressValues = { address: new URL(BRISKO_HOME).host };
	return (
		<MarketingCard
			{...pictureProps}
			title={formatMessage(title)}
			description={formatMessage(description, addressValues)}
			ctaText={formatMessage(ctaText)}
			accessibilityLabel={formatMessage(accessibilityLabel, addressValues)}
			onPress={() => {
				trackClickedProductMarketingCTA({ name: id });
				void openExternalUrl({ url: targetUrl });
			}}
		/>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	band: { paddingTop: tokens["space-base"], backgroundColor: tokens["color-surface"] },
	heading: {
		flexDirection: "row",
		alignItems: "center",
		paddingLeft: tokens["space-base"],
		paddingRight: tokens["space-small"],
	},
	title: { flex: 1 },
}));
