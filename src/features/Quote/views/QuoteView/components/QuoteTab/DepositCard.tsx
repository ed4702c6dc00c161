import { useIntl } from "react-intl";
import { LabeledAmount } from "@/components/LabeledAmount";
import type {
	BriskoPaymentTransactionStatus,
	CostModifierTypeEnum,
	PaymentRecordAdjustmentType,
} from "@/graphql/enums";
import { enumToText } from "@/intl";
import { open, PAYMENT_DETAILS_ROUTE } from "@/navigation/routes";
import { Card } from "@/tessaline";
import { messages } from "./messages";

interface DepositRecord {
	id: string;
	adjustmentType: PaymentRecordAdjustmentType;
	amount: number;
	briskoPaymentTransactionStatus?: BriskoPaymentTransactionStatus | null;
	refunds?: { nodes: readonly { id: string; amount: number }[] } | null;
}

interface DepositCardProps {
	/** The deposit that the client has to pay before the work is booked. */
	depositAmount?: number | null;
	/** False while the total is unknown, of which the deposit is a percentage. */
	isAmountKnown?: boolean;
	outstandingDepositAmount?: number | null;
	depositDefinition?: { rate: number; type: CostModifierTypeEnum } | null;
	paymentRecords?: readonly DepositRecord[] | null;
	onEdit: () => void;
	canEdit?: boolean;
}

/** The quote's deposit. It is read-only once something was paid. */
export function DepositCard({
	depositAmount,
	isAmountKnown,
	outstandingDepositAmount,
	depositDefinition,
	paymentRecords,
	onEdit,
	canEdit = true,
}: DepositCardProps) {
	const { formatMessage } = useIntl();
	const hasDeposit = (depositDefinition?.rate ?? 0) > 0;
	if (hasDeposit && paymentRecords?.length) {
		return (
			<PaidDepositCard
				depositAmount={depositAmount}
				paymentRecords={paymentRecords}
				outstandingDepositAmount={outstandingDepositAmount}
			/>
		);
	}
	return (
		<Card testID="depositCard">
			<LabeledAmount
				label={formatMessage(messages.requiredDeposit)}
				amount={hasDeposit ? depositAmount : 0}
				isAmountKnown={isAmountKnown}
				onPress={canEdit ? onEdit : undefined}
			/>
		</Card>
	);
}

type PaidDepositCardProps = Pick<DepositCardProps, "depositAmount" | "outstandingDepositAmount"> & {
	paymentRecords: readonly DepositRecord[];
};

function PaidDepositCard({
	depositAmount,
	paymentRecords,
	outstandingDepositAmount,
}: PaidDepositCardProps) {
	const { formatMessage } = useIntl();
	return (
		<Card testID="depositCard">
			<LabeledAmount
				label={formatMessage(messages.requiredDeposit)}
				amount={depositAmount}
				emphasis="strong"
			/>
			{paymentRecords.map((record) => (
				<PaymentWithRefunds key={record.id} record={record} />
			))}
			<LabeledAmount
				label={formatMessage(messages.outstandingDeposit)}
				amount={outstandingDepositAmount}
				emphasis="strong"
			/>
		</Card>
	);
}

function PaymentWithRefunds({ record }: { record: DepositRecord }) {
	const { formatMessage } = useIntl();
	const openDetails = () => open(PAYMENT_DETAILS_ROUTE, { balanceAdjustmentId: record.id });
	return (
		<>
			<LabeledAmount
				label={enumToText(record.adjustmentType)}
				amount={-record.amount}
				status={record.briskoPaymentTransactionStatus ?? undefined}
				onPress={openDetails}
				editable={false}
			/>
			{record.refunds?.nodes.map((refund) => (
				<LabeledAmount
					key={refund.id}
					label={formatMessage(messages.refundLabel)}
					amount={refund.amount}
					onPress={openDetails}
					editable={false}
				/>
			))}
		</>
	);
}
