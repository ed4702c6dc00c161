/*
 * Fills the general marketing card with the texts and picture for payments. The title follows the
 * value proposition that the hook returns and the description follows the account's country, while
 * the caller decides what a press does.
 */
import { useIntl } from "react-intl";
import {
	useBriskoPaymentsValuePropositions,
	BriskoPaymentsValuePropositions as Value,
} from "@/hooks/useBriskoPaymentsValuePropositions";
import { useAccountContext } from "@/providers/Account";
import { MarketingCard } from "./MarketingCard";
import { messages } from "./messages";
import { paymentsPicture } from "./picture";

/**
 * The lookup result goes straight to `formatMessage`, so each value that the hook can return needs
 * an entry. `NotFound` shares the elevated title, which gives the card a title even then.
 */
const titles = {
	[Value.Faster]: messages.titleFasterVariant,
	[Value.Easier]: messages.titleEasierVariant,
	[Value.Elevated]: messages.titleElevatedVariant,
	[Value.NotFound]: messages.titleElevatedVariant,
};

/** Advertises payments through Brisko, with the argument that the service has chosen for this business. */
export function BriskoPaymentsDiscoverCard({ onPress }: { onPress: () => void }) {
	const { formatMessage } = useIntl();
	// An exact comparison: any other country, or none, gets the US description.
	const isInCanada = useAccountContext().account.country === "Canada";
	const { briskoPaymentsValueProposition } = useBriskoPaymentsValuePropositions();
	return (
		<MarketingCard
			testID="briskoPaymentsDiscoverCard"
			title={formatMessage(titles[briskoPaymentsValueProposition])}
			description={formatMessage(isInCanada ? messages.descriptionCA : messages.descriptionUS)}
			ctaText={formatMessage(messages.ctaText)}
			accessibilityLabel={formatMessage(messages.accessibilityLabel)}
			picture={{
				shapes: paymentsPicture,
				grid: [116, 140],
				testID: "briskoPaymentsDiscover-card-img",
			}}
			picturePosition="corner"
			onPress={onPress}
		/>
	);
}
