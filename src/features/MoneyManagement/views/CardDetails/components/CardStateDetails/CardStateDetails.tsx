/*
 * Renders the sections for cards that are on their way, canceled or being processed. The
 * components share no state: they format what they are given and take their texts from the same
 * messages. SentDetails disappears when it has nothing to tell, while the other two keep at least
 * the support address.
 */
import { useIntl } from "react-intl";
import { TitledDetail } from "@/components/TitledDetail";
import { AutoLink, Card, Content, Text } from "@/tessaline";
import { SUPPORT_EMAIL } from "@/utils/links";
import { formatAddressLines, formatLongDate, formatPlace } from "../../../../formats";
import type { CardAddress } from "../../card";
import { messages } from "./messages";

interface SentDetailsProps {
	shippingAddress?: CardAddress | null;
	shippingEta?: string | null;
}

/** When and where a card arrives. */
export function SentDetails({ shippingAddress, shippingEta }: SentDetailsProps) {
	const { formatMessage } = useIntl();
	const { address1, address2, city, state, zip } = shippingAddress ?? {};
	const place = formatPlace(formatAddressLines(address1, address2), city, state, zip);
	// Drops an unknown date or an empty place, so that the join leaves no blank line; a place
	// without a date still shows.
	const lines = [formatLongDate(shippingEta), place].filter(Boolean);
	if (!lines.length) return null;
	return (
		<Card testID="shippingInfoSection">
			<Content>
				<TitledDetail title={formatMessage(messages.etaTitle)} displayText={lines.join("\n")} />
			</Content>
		</Card>
	);
}

/**
 * The date is optional: without it the sentence is dropped and the support text stands alone.
 */
export function CanceledDetails({ cancellationDate }: { cancellationDate?: string | null }) {
	const { formatMessage } = useIntl();
	const date = formatLongDate(cancellationDate);
	return (
		<Card testID="canceledInfoSection">
			<Content childSpacing="small">
				{date ? <Text>{`${formatMessage(messages.canceledMessage)}${date}`}</Text> : null}
				<AutoLink>
					{formatMessage(messages.canceledSupportText, { supportEmail: SUPPORT_EMAIL })}
				</AutoLink>
			</Content>
		</Card>
	);
}

export function ProcessingDetails() {
	const { formatMessage } = useIntl();
	return (
		<Card testID="processingDetails">
			<Content>
				<AutoLink>
					{formatMessage(messages.processingSupportText, { supportEmail: SUPPORT_EMAIL })}
				</AutoLink>
			</Content>
		</Card>
	);
}
