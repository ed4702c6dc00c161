/*
 * Lays the card's status, number and expiry date over its picture. The visible texts and the
 * spoken label are built separately from the same props: the eye gets dots for hidden digits,
 * while a screen reader gets one joined label without them. The masking itself is left to
 * formatMaskedNumber and formatExpiryDate.
 */
import { View } from "react-native";
import { buildThemedStyles, ScreenReaderGroup, Text } from "@/tessaline";
import type { CardState } from "../../../../cardStatuses";
import { CardStatusLabel, useCardStatusText } from "../../../../components/CardStatusLabel";
import { formatExpiryDate, formatMaskedNumber, isInMail } from "./cardTexts";

export interface CardInfoProps {
	cardLast4: string | null;
	cardStatus: CardState | undefined;
	cardExpYear?: number | null;
	cardExpMonth?: number | null;
}

/** The card's number, expiry date and status. */
export function CardInfo({ cardLast4, cardStatus, cardExpYear, cardExpMonth }: CardInfoProps) {
	const styles = useStyles();
	const expiryText = formatExpiryDate(cardStatus, cardExpMonth, cardExpYear);
	const statusText = useCardStatusText(cardStatus);
	// Screen readers don't read out a number that is only dots.
	const spokenDetails = isInMail(cardStatus) ? [statusText] : [statusText, cardLast4, expiryText];
	// A card with the last digits 1234 that expires in March 2027 is read as its status, then
	// "1234, Exp 03/27"; missing parts are filtered out so that no stray commas remain.
	return (
		<ScreenReaderGroup>
			<View
				accessible
				accessibilityLabel={spokenDetails.filter(Boolean).join(", ")}
				style={styles.info}
			>
				<CardStatusLabel state={cardStatus} size="smaller" />
				<Text reverseTheme UNSAFE_style={{ textStyle: styles.number }}>
					{formatMaskedNumber(cardStatus, cardLast4)}
				</Text>
				{/* The space keeps the line's height while the date is unknown. */}
				<Text reverseTheme>{expiryText ?? " "}</Text>
			</View>
		</ScreenReaderGroup>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	info: {
		position: "absolute",
		left: 0,
		bottom: 0,
		alignItems: "flex-start",
		gap: tokens["space-smaller"],
		padding: tokens["space-base"],
	},
	number: { letterSpacing: 2 },
}));
