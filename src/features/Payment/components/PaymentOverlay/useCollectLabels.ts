/*
 * Builds the visible label and the screen reader label of the collect button. The processing state
 * and the type of work object pick a pair of messages, and the name of the stored method is then
 * appended to both texts. Both are made from the same pair and the same name, so they can't
 * describe different payments.
 */
import { type MessageDescriptor, useIntl } from "react-intl";
import {
	isBankAccountPaymentMethod,
	PayableWorkObjectTypes,
	SelectablePaymentMethods,
} from "../../utils";
import { overlayMessages } from "./messages";
import type { Selection, StoredMethod } from "./types";

interface ButtonMessages {
	label: MessageDescriptor;
	accessibilityLabel: MessageDescriptor;
}

const processingMessages: ButtonMessages = {
	label: overlayMessages.paymentProcessingText,
	accessibilityLabel: overlayMessages.paymentProcessingA11yLabel,
};
/**
 * The Record type demands an entry for each member of the enum, so a new type of work object
 * doesn't compile until it has its messages here.
 */
const collectMessages: Record<PayableWorkObjectTypes, ButtonMessages> = {
	[PayableWorkObjectTypes.INVOICE]: {
		label: overlayMessages.paymentCollectText,
		accessibilityLabel: overlayMessages.paymentCollectA11yLabel,
	},
	[PayableWorkObjectTypes.QUOTE]: {
		label: overlayMessages.depositCollectText,
		accessibilityLabel: overlayMessages.depositCollectA11yLabel,
	},
};

function getMethodName(method: StoredMethod): string {
	const issuer = isBankAccountPaymentMethod(method) ? method.bankName : method.brand;
	// A missing part is dropped together with the separator. Brand "Visa" and last4 "4242" give
	// "Visa 4242", joined by a non-breaking space so that a line break can't split them.
	return [issuer, method.last4].filter(Boolean).join("\u00a0");
}

/** The labels of the button that takes the payment. They name the stored card or bank account that is charged. */
export function useCollectLabels(
	workObjectType: PayableWorkObjectTypes,
	isProcessing: boolean,
	{ selectedPaymentType, selectedPaymentMethod }: Selection,
) {
	const { formatMessage } = useIntl();
	const messages = isProcessing ? processingMessages : collectMessages[workObjectType];
	const label = formatMessage(messages.label);
	const accessibilityLabel = formatMessage(messages.accessibilityLabel);

	const isStoredMethodCharged = selectedPaymentType === SelectablePaymentMethods.BPAY_CARD;
	const methodName =
		selectedPaymentMethod && isStoredMethodCharged && !isProcessing
			? getMethodName(selectedPaymentMethod)
			: "";
	// The name is empty while processing, for another payment type, without a chosen method, or if
	// the method has neither issuer nor digits. The plain labels then stand without a dangling
	// separator.
	if (!methodName) return { label, accessibilityLabel };
	return {
		label: `${label} • ${methodName}`,
		accessibilityLabel: `${accessibilityLabel}, ${methodName}`,
	};
}
