import type { RefObject } from "react";
import { useIntl } from "react-intl";
import type { ContentOverlayHandle } from "@/tessaline";
import { AmountOverlay } from "../AmountOverlay";
import { inputAmountValidator } from "./inputAmountValidator";
import { amountMessages } from "./messages";

interface PaymentAmountOverlayProps {
	overlayRef: RefObject<ContentOverlayHandle | null>;
	/** The highest amount allowed, and the initial value. */
	totalPaymentAmount?: number;
	onSubmitEditPaymentAmount: (amount: number) => void;
	onOpenRecordEvent?: () => void;
}

/** Changes how much of an invoice is paid now. */
export function PaymentAmountOverlay({
	overlayRef,
	totalPaymentAmount: total = 0,
	onSubmitEditPaymentAmount,
	onOpenRecordEvent,
}: PaymentAmountOverlayProps) {
	const { formatMessage } = useIntl();
	return (
		<AmountOverlay
			overlayRef={overlayRef}
			title={formatMessage(amountMessages.editPaymentAmountTitle)}
			accessibilityLabel={formatMessage(amountMessages.editAmountA11yLabel)}
			saveLabel={formatMessage(amountMessages.saveButtonLabel)}
			initialAmount={total}
			getError={(typedAmount) => {
				const validity = inputAmountValidator(typedAmount, total);
				return validity === "validInput" ? undefined : formatMessage(amountMessages[validity]);
			}}
			exitMessages={amountMessages}
			onSave={onSubmitEditPaymentAmount}
			onOpen={onOpenRecordEvent}
		/>
	);
}
