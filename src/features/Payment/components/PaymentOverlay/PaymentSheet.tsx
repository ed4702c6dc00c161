/*
 * Runs one payment from choice to outcome inside an overlay. The query gives the amount due,
 * usePaymentChoice holds what the user has picked, and useSheetCharge charges it and reports back
 * through its outcome. That outcome decides what is rendered: the choice, a load error or the end
 * of the payment. A retry clears the outcome, which brings the choice back. PaymentOverlay mounts
 * the sheet under a new key for each opening, so no state is carried over from an earlier one.
 */
import { useFocusEffect } from "@react-navigation/native";
import { type RefObject, useCallback, useRef } from "react";
import { useIntl } from "react-intl";
import { useCurrencySymbol } from "@/hooks/useAccountFormats";
import { CARD_READER_PAYMENT_ROUTE, open, PAYMENT_DETAILS_ROUTE } from "@/navigation/routes";
import { ContentOverlay, type ContentOverlayHandle } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import {
	isBankAccountPaymentMethod,
	isCardReaderPayment,
	SelectablePaymentMethods as Methods,
	PayableWorkObjectTypes,
} from "../../utils";
import { CollectContent } from "./CollectContent";
import { overlayMessages } from "./messages";
import type { PaymentOverlayProps } from "./PaymentOverlay";
import { SheetOutcome } from "./SheetOutcome";
import { PaymentError } from "./statuses";
import { usePaymentChoice } from "./usePaymentChoice";
import { usePaymentOverlayQuery } from "./usePaymentOverlayQuery";
import { useSheetCharge } from "./useSheetCharge";

interface PaymentSheetProps extends Omit<PaymentOverlayProps, "overlayRef"> {
	sheetRef: RefObject<ContentOverlayHandle | null>;
	/** Identifies this attempt in the log. */
	sessionId: string;
	onClose: () => void;
}

const DOUBLE_TAP_MS = 500;

/** The content of one opening: the choice, the payment and its outcome. */
export function PaymentSheet({
	sheetRef,
	sessionId,
	onClose,
	onApprove,
	...workObject
}: PaymentSheetProps) {
	const { workObjectId, workObjectType } = workObject;
	const { formatMessage } = useIntl();
	const currency = useCurrencySymbol();
	const { data, error, refetch } = usePaymentOverlayQuery(workObject);
	const isInvoice = workObjectType === PayableWorkObjectTypes.INVOICE;
	// Only loaded data with neither record means deleted; while loading, data is undefined.
	const isDeleted = data !== undefined && !data.invoice && !data.quote;
	// The || also passes over a balance of 0, so without a deposit the result is 0, as it is while
	// loading.
	const amountDue =
		data?.invoice?.amounts?.invoiceBalance || data?.quote?.amounts?.outstandingDepositAmount || 0;

	const { choice, forgetUsedCard } = usePaymentChoice(amountDue);
	const { amount, selection, addedCard, offlineDetails } = choice;
	const { selectedPaymentType: selectedType, selectedPaymentMethod: selectedCard } = selection;
	const { charge, outcome, resetOutcome } = useSheetCharge({
		workObjectId,
		workObjectType,
		amount,
		amountDue,
		selectedCard,
		addedCard,
		offlineDetails,
		sessionId,
	});
	const { isProcessingPayment, paymentRecordId, earlierPayment } = outcome;
	const close = () => sheetRef.current?.close();
	/** The sheet shows the query's error itself. */
	const refetchData = () => {
		// Without the catch, a failed refetch would be an unhandled rejection.
		refetch().catch(() => undefined);
	};
	// The sheet covers all screens, so it closes when a link opens another one.
	const closeWhenIdleRef = useLatest(() => {
		if (!isProcessingPayment) close();
	});
	// The returned function runs when the screen loses focus. The callback is created once, so it
	// needs the ref to see the current state.
	useFocusEffect(useCallback(() => () => closeWhenIdleRef.current(), []));

	const isBankAccount = Boolean(selectedCard && isBankAccountPaymentMethod(selectedCard));
	// The button that charges appears where the pressed one was, so a double tap would press both.
	const choiceShownAtRef = useRef(Date.now());
	const collect = () => {
		// Absolute, since the button has to work although the phone's clock was set back.
		const elapsedMs = Math.abs(Date.now() - choiceShownAtRef.current);
		// A press after 499 ms is ignored, one after 500 ms counts.
		if (elapsedMs < DOUBLE_TAP_MS) return;
		if (!selectedType) return choice.onSelectionChange({ noSelectedPaymentTypeError: true });
		if (isCardReaderPayment(selectedType)) {
			// The card reader's screen takes over with the amount and the session id; nothing is
			// charged here.
			close();
			return open(CARD_READER_PAYMENT_ROUTE, {
				modelId: workObjectId,
				route: workObjectType,
				paymentInfo: { amountToCharge: amount, outstandingBalance: amountDue, currency, sessionId },
			});
		}
		// A selected bank account is charged as an ACH transfer, whatever type it was selected
		// under. The result arrives through outcome.
		void charge(isBankAccount ? Methods.BPAY_ACH_TRANSFER : selectedType);
	};
	const tryAgain = () => {
		// The choice comes back now, so the guard against double taps starts over.
		choiceShownAtRef.current = Date.now();
		// A typed card can't be charged twice, so it is kept only if the charge was never sent.
		if (!outcome.isUnsent) forgetUsedCard();
		resetOutcome();
		refetchData();
	};
	const viewReceipt = () => {
		close();
		const balanceAdjustmentId = paymentRecordId ?? earlierPayment?.paymentRecordId;
		if (balanceAdjustmentId) open(PAYMENT_DETAILS_ROUTE, { balanceAdjustmentId, sessionId });
	};

	const getTitle = () => {
		// An earlier payment keeps the collect title, since nothing was collected now.
		if (paymentRecordId) return overlayMessages.paymentCollectedOverlayTitle;
		return isInvoice ? overlayMessages.paymentOverlayTitle : overlayMessages.depositOverlayTitle;
	};
	// Gives a text only for a card payment, with automatic receipts switched on and the client's
	// email known.
	const getReceiptText = () => {
		const isCardPayment = selectedType === Methods.BPAY_CARD && !isBankAccount;
		const isReceiptSent = data?.feature?.enabled && data.autoSendEmailReceipt?.enabled;
		if (!isCardPayment || !isReceiptSent || !outcome.clientEmail) return undefined;
		return formatMessage(overlayMessages.paymentReceiptSent, { email: outcome.clientEmail });
	};

	const renderContent = () => {
		// Checked before the load error, so that a failed refetch can't hide how the payment
		// ended.
		const hasEnded = paymentRecordId || earlierPayment || outcome.isSettled || outcome.errorMessage;
		if (hasEnded || isDeleted)
			return (
				<SheetOutcome
					outcome={outcome}
					isDeleted={isDeleted}
					receiptText={getReceiptText()}
					onClose={close}
					onViewReceipt={viewReceipt}
					onTryAgain={tryAgain}
				/>
			);
		if (error) return <PaymentError error={error} onRetry={refetchData} />;
		return (
			<CollectContent
				{...workObject}
				{...choice}
				data={data}
				amountDue={amountDue}
				onAddedCard={(card) => {
					choice.onAddedCard(card);
					if (card.keepCardOnFile) refetchData();
				}}
				sessionId={sessionId}
				isProcessing={isProcessingPayment}
				onCollect={collect}
				onApprove={onApprove}
				onClose={close}
			/>
		);
	};
	return (
		<ContentOverlay
			ref={sheetRef}
			title={formatMessage(getTitle())}
			showDismiss
			adjustToContentHeight
			// Presses in the sheets above bubble up to here. Otherwise they would only close the keyboard.
			keyboardShouldPersistTaps
			loading={isProcessingPayment}
			// The sheet can't be closed during a charge, or its outcome would never be shown.
			onBeforeExit={() => {
				if (!isProcessingPayment) close();
			}}
			onClose={onClose}
		>
			{renderContent()}
		</ContentOverlay>
	);
}
