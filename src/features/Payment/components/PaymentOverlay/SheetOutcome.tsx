/*
 * Picks the one status that tells how a payment ended. The order of the checks matters: a new
 * payment, then an earlier one, then a record that is settled or gone, and last a failure that can
 * be retried. The caller owns the state and the actions behind the buttons.
 */
import { useIntl } from "react-intl";
import { ActionStatus } from "@/components/ActionStatus";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { commonMessages } from "@/intl";
import type { PaymentProcessingState } from "../../hooks/useProcessingPayment";
import { successMessages } from "./messages";
import { EarlierPaymentStatus, FailedPaymentStatus, SuccessPaymentStatus } from "./statuses";

interface SheetOutcomeProps {
	/** Has a payment, an earlier one or an error message, unless the invoice or quote was deleted. */
	outcome: PaymentProcessingState;
	isDeleted: boolean;
	/** Says to whom the receipt was sent. */
	receiptText?: string;
	onClose: () => void;
	onViewReceipt: () => void;
	onTryAgain: () => void;
}

/** How a payment ended. */
export function SheetOutcome({
	outcome,
	isDeleted,
	receiptText,
	onClose,
	onViewReceipt,
	onTryAgain,
}: SheetOutcomeProps) {
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const { paymentRecordId, earlierPayment, errorMessage } = outcome;
	// Comes first, so a payment just made is shown even if the invoice or quote has been deleted
	// since.
	if (paymentRecordId)
		return (
			<SuccessPaymentStatus
				amountCurrencyFormatted={formatCurrency(outcome.paidAmount)}
				message={receiptText}
				onPressPrimaryAction={onClose}
				onPressSecondaryAction={onViewReceipt}
			/>
		);
	if (earlierPayment)
		return (
			<EarlierPaymentStatus
				payment={earlierPayment}
				onDone={onClose}
				onViewReceipt={onViewReceipt}
			/>
		);
	// Offers only a way out, as a retry could collect nothing. Without a message, the record is
	// said to be gone.
	if (outcome.isSettled || isDeleted)
		return (
			<ActionStatus
				status="notice"
				heading={errorMessage ?? formatMessage(commonMessages.recordGone)}
				primaryActionButtonLabel={formatMessage(successMessages.primaryButtonLabel)}
				onPressPrimaryAction={onClose}
			/>
		);
	return (
		<FailedPaymentStatus
			message={errorMessage}
			isUnclear={outcome.isUnclear}
			onPressPrimaryAction={onTryAgain}
		/>
	);
}
