import type { ReactNode } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { QuoteStatusTypeEnum } from "@/graphql/enums";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { buildThemedStyles, Text } from "@/tessaline";
import { messages } from "./messages";
import { PoweredByWisetack } from "./PoweredByWisetack";
import { useAsLowAsLoanValues } from "./useAsLowAsLoanValues";

interface LoanOffer {
	totalAmount: number;
	depositAmount?: number | null;
}

interface WiseTackFinancedProps extends Partial<LoanOffer> {
	isFinanced: boolean;
	approvedLoanAmount?: number | null;
	/** Only for a quote. */
	quoteStatus?: QuoteStatusTypeEnum;
}

/** The statuses in which the client can still choose how to pay. */
const openStatuses: string[] = [
	QuoteStatusTypeEnum.DRAFT,
	QuoteStatusTypeEnum.CHANGES_REQUESTED,
	QuoteStatusTypeEnum.AWAITING_RESPONSE,
];

/** The client's loan for the work, or else the monthly cost of one. */
export function WiseTackFinanced({
	isFinanced,
	approvedLoanAmount,
	totalAmount,
	depositAmount,
	quoteStatus,
}: WiseTackFinancedProps) {
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	if (isFinanced && approvedLoanAmount) {
		return (
			<Row testID="WisetackComponent">
				<Text level="textSupporting">{formatMessage(messages.approvedFinancing)}</Text>
				<Text level="textSupporting" emphasis="strong">
					{formatCurrency(approvedLoanAmount)}
				</Text>
			</Row>
		);
	}
	if (!totalAmount || (quoteStatus && !openStatuses.includes(quoteStatus))) return null;
	return <WisetackFinancingAvailable totalAmount={totalAmount} depositAmount={depositAmount} />;
}

export function WisetackFinancingAvailable({ totalAmount, depositAmount }: LoanOffer) {
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const loan = useAsLowAsLoanValues(totalAmount - (depositAmount ?? 0));
	if (!loan.monthlyPaymentAmount) return null;
	return (
		<Row>
			<Text>{formatMessage(messages.clientFinancingAvailable)}</Text>
			<Text level="textSupporting">
				{formatMessage(messages.asLowAs, {
					amount: formatCurrency(loan.monthlyPaymentAmount),
					months: loan.termMonths,
					strong: (words: ReactNode) => (
						<Text key={String(words)} level="textSupporting" emphasis="strong">
							{words}
						</Text>
					),
				})}
			</Text>
		</Row>
	);
}

function Row({ children, testID }: { children: ReactNode; testID?: string }) {
	const styles = useStyles();
	return (
		<View style={styles.row} testID={testID}>
			<View style={styles.words}>{children}</View>
			<PoweredByWisetack />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: {
		flexDirection: "row",
		alignItems: "flex-start",
		gap: tokens["space-small"],
		padding: tokens["space-base"],
	},
	words: { flex: 1 },
}));
