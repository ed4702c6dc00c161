import { View } from "react-native";
import { buildThemedStyles, Text } from "@/tessaline";
import type { CardState } from "../../../../cardStatuses";
import { CardStatusLabel } from "../../../../components/CardStatusLabel";
import { expiry, maskedNumber } from "./cardTexts";

export interface CardInfoProps {
	cardLast4: string;
	cardStatus: CardState;
	cardExpYear?: number | null;
	cardExpMonth?: number | null;
}

/** What is printed on the card, and how things stand with it. */
export function CardInfo({ cardLast4, cardStatus, cardExpYear, cardExpMonth }: CardInfoProps) {
	const styles = useStyles();
	const expires = expiry(cardStatus, cardExpMonth, cardExpYear);
	return (
		<View style={styles.info}>
			<CardStatusLabel state={cardStatus} size="smaller" />
			<Text reverseTheme UNSAFE_style={{ textStyle: styles.number }}>
				{maskedNumber(cardStatus, cardLast4)}
			</Text>
			{/* It keeps its place while it isn't known yet. */}
			<Text reverseTheme hideFromScreenReader={!expires}>
				{expires ?? " "}
			</Text>
		</View>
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
