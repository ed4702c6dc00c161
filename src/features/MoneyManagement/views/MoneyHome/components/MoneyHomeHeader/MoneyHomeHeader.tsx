/*
 * Shows the balances as one pressable row, with a notice below it while a card is on its way. The
 * amounts are formatted once and used for both the visible texts and the spoken label.
 */
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { Banner, buildThemedStyles, Heading, Icon, PressableRow, Text } from "@/tessaline";
import { messages } from "./messages";

/**
 * Either amount may be missing, as MoneyHomeLoader reads them from an account that can be
 * undefined.
 */
export interface Balances {
	availableAmount: number | null | undefined;
	pendingAmount: number | null | undefined;
}

interface MoneyHomeHeaderProps {
	balances: Balances;
	showCardOnWayBanner: boolean;
	onPress: () => void;
}

/** The available and the pending balance. A press opens the account's details. */
export function MoneyHomeHeader({ balances, showCardOnWayBanner, onPress }: MoneyHomeHeaderProps) {
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const styles = useStyles();
	// A missing balance is shown as a formatted zero, and so is a missing pending amount below.
	const balanceText = formatCurrency(balances.availableAmount ?? 0);
	const pendingText = formatMessage(messages.pendingAmount, {
		amount: formatCurrency(balances.pendingAmount ?? 0),
	});
	// The banner sits outside the pressable row, so a press on it does not open the account.
	return (
		<>
			<PressableRow
				onPress={onPress}
				accessibilityLabel={`${balanceText}, ${pendingText}`}
				style={styles.card}
			>
				<View style={styles.amounts}>
					<Heading level="title">{balanceText}</Heading>
					<Text variation="subdued">{pendingText}</Text>
				</View>
				<Icon name="arrowRight" color="heading" />
			</PressableRow>
			{showCardOnWayBanner ? (
				<Banner type="notice">
					<Text emphasis="strong">{formatMessage(messages.cardOnTheWay)}</Text>
					<Text>{formatMessage(messages.onceReceived)}</Text>
				</Banner>
			) : null}
		</>
	);
}

/**
 * The amounts take the free width, which pushes the arrow to the right edge.
 */
const useStyles = buildThemedStyles((tokens) => ({
	card: {
		minHeight: 120,
		flexDirection: "row",
		alignItems: "center",
		gap: tokens["space-slim"],
		paddingHorizontal: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
	},
	amounts: { flex: 1 },
}));
