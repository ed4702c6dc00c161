import { View } from "react-native";
import { buildThemedStyles, ScreenReaderGroup, Text } from "@/tessaline";
import type { CardState } from "../../../../cardStatuses";
import { CardStatusLabel, useCardStatusText } from "../../../../components/CardStatusLabel";
import { expiry, isOnItsWay, maskedNumber } from "./cardTexts";

export interface CardInfoProps {
	cardLast4: string | null;
	cardStatus: CardState | undefined;
	cardExpYear?: number | null;
	cardExpMonth?: number | null;
}

/** The card's number, expiry date and status. */
export function CardInfo({ cardLast4, cardStatus, cardExpYear, cardExpMonth }: CardInfoProps) {
	const styles = useStyles();
	const expires = expiry(cardStatus, cardExpMonth, cardExpYear);
	const status = useCardStatusText(cardStatus);
	// Screen readers don't read out a number that is only dots.
	const heard = isOnItsWay(cardStatus) ? [status] : [status, cardLast4, expires];
	return (
		<ScreenReaderGroup>
			<View accessible accessibilityLabel={heard.filter(Boolean).join(", ")} style={styles.info}>
				<CardStatusLabel state={cardStatus} size="smaller" />
				<Text reverseTheme UNSAFE_style={{ textStyle: styles.number }}>
					{maskedNumber(cardStatus, cardLast4)}
				</Text>
				{/* The space keeps the line's height while the date is unknown. */}
				<Text reverseTheme>{expires ?? " "}</Text>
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
