/*
 * Shows the card holder's name and billing address, leaving out whichever is missing.
 */
import { Card, Content, Heading, Text } from "@/tessaline";
import { formatAddressLines, formatPlace } from "../../../../formats";
import type { CardAddress } from "../../card";

interface CardHolderInfoProps {
	cardHolderName?: string | null;
	billingAddress?: CardAddress | null;
}

export function CardHolderInfo({ cardHolderName, billingAddress }: CardHolderInfoProps) {
	// With neither, an empty card frame would be left on the screen.
	if (!cardHolderName && !billingAddress) return null;
	// Null can't be destructured, hence the empty object; its undefined parts aren't shown, as the
	// text depends on billingAddress.
	const { address1, address2, city, state, zip } = billingAddress ?? {};
	return (
		<Card>
			<Content childSpacing="smaller">
				{cardHolderName ? <Heading level="subtitle">{cardHolderName}</Heading> : null}
				{billingAddress ? (
					<Text>{`${formatAddressLines(address1, address2)}\n${formatPlace(city, state, zip)}`}</Text>
				) : null}
			</Content>
		</Card>
	);
}
