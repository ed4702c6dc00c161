import { useIntl } from "react-intl";
import { View } from "react-native";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { Banner, buildThemedStyles, Heading, Icon, PressableRow, Text } from "@/tessaline";
import { messages } from "./messages";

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
	const format = useCurrencyFormat();
	const styles = useStyles();
	const balance = format(balances.availableAmount ?? 0);
	const pending = formatMessage(messages.pendingAmount, {
		amount: format(balances.pendingAmount ?? 0),
	});
	return (
		<>
			<PressableRow
				onPress={onPress}
				accessibilityLabel={`${balance}, ${pending}`}
				style={styles.card}
			>
				<View style={styles.amounts}>
					<Heading level="title">{balance}</Heading>
					<Text variation="subdued">{pending}</Text>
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
