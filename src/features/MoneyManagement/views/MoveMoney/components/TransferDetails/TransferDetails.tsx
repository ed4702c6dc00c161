import { useIntl } from "react-intl";
import { View } from "react-native";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { buildThemedStyles, Divider, Heading, InlineLabel, Text } from "@/tessaline";
import { BankDetails } from "../../../../components/BankDetails";
import { calculateFeeAmount } from "../../amounts";
import { EXPRESS_OPTION, useMoveMoneyWizard } from "../../wizard";
import { messages } from "./messages";

interface TransferDetailsProps {
	expressFeePercentage: number;
	/** Whether to show the description, which can no longer be changed after sending. */
	withDescription?: boolean;
}

/** The amount, the source and the destination. */
export function TransferDetails({ expressFeePercentage, withDescription }: TransferDetailsProps) {
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const styles = useStyles();
	const transfer = useMoveMoneyWizard().formData.current;
	const fee = calculateFeeAmount(transfer.amount, expressFeePercentage);
	return (
		<View style={styles.details}>
			<View style={styles.amount}>
				<Heading level="title">{formatCurrency(transfer.amount)}</Heading>
				{transfer.achSubmission === EXPRESS_OPTION ? (
					<InlineLabel size="small" transform="none">
						{`+ ${formatCurrency(fee)} ${formatMessage(messages.expressTransferFeeLabel)}`}
					</InlineLabel>
				) : null}
			</View>
			<View>
				<Text emphasis="strong">{formatMessage(messages.moveFromLabel)}</Text>
				<Text>{formatMessage(messages.spendAccount)}</Text>
			</View>
			<Divider />
			<View>
				<Text emphasis="strong">{formatMessage(messages.moveToLabel)}</Text>
				<BankDetails {...transfer} isCompact />
			</View>
			{withDescription && transfer.description ? (
				<>
					<Divider />
					<View>
						<Text emphasis="strong">{formatMessage(messages.description)}</Text>
						<Text>{transfer.description}</Text>
					</View>
				</>
			) : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	details: { gap: tokens["space-slim"], padding: tokens["space-base"] },
	amount: { alignItems: "flex-start", gap: tokens["space-small"] },
}));
