import { useIntl } from "react-intl";
import { View } from "react-native";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { buildThemedStyles, ProgressBar, Text } from "@/tessaline";
import { messages } from "./messages";

interface Props {
	currentUsage: number;
	totalLimit: number;
}

export function LimitsUsageProgressBar({ currentUsage, totalLimit }: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const formatAmount = useCurrencyFormat();
	return (
		<View style={styles.bar}>
			<ProgressBar total={totalLimit} current={currentUsage} />
			<View style={styles.amounts}>
				<View style={styles.amount}>
					<Text level="textSupporting" variation="textSecondary">
						{formatMessage(messages.amountUsed)}
						{"\n"}
						{formatAmount(currentUsage)}
					</Text>
				</View>
				<View style={styles.amount}>
					<Text level="textSupporting" variation="textSecondary" align="end">
						{formatMessage(messages.amountAvailable)}
						{"\n"}
						{formatAmount(totalLimit - currentUsage)}
					</Text>
				</View>
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	bar: { gap: tokens["space-small"] },
	amounts: { flexDirection: "row" },
	amount: { width: "50%" },
}));
