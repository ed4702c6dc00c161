/*
 * Renders the screens that end a payment attempt or stand in for one: collected, already paid
 * earlier, failed or unclear, and data that couldn't be loaded. Each component turns its props
 * into one ActionStatus and hands the button presses to the callbacks it was given. No payment
 * state is kept here, so the caller decides which screen appears and when it goes away. Only the
 * screen for the load error has an effect of its own, which records the error.
 */
import { useEffect } from "react";
import { useIntl } from "react-intl";
import { ActionStatus } from "@/components/ActionStatus";
import { PaymentsPromotion } from "@/components/MarketingCard";
import { CallToActionName } from "@/hooks/useCallToAction";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { recordError } from "@/utils/logging";
import { isNetworkFailure } from "@/utils/network";
import type { EarlierPayment } from "../../charging";
import { useEarlierPaymentTexts } from "../../hooks";
import { failedMessages, loadMessages, successMessages } from "./messages";

interface SuccessPaymentStatusProps {
	/** The collected amount as text. Nothing is shown without it. */
	amountCurrencyFormatted?: string;
	message?: string;
	/**
	 * Also runs when the promotion inside the status is pressed, so the action has to suit both
	 * places.
	 */
	onPressPrimaryAction: () => void;
	onPressSecondaryAction: () => void;
}

export function SuccessPaymentStatus({
	amountCurrencyFormatted: amount,
	message,
	onPressPrimaryAction,
	onPressSecondaryAction,
}: SuccessPaymentStatusProps) {
	const { formatMessage } = useIntl();
	// The check is for a falsy value, so an empty string hides the screen too, while a formatted
	// zero such as "$0.00" is still shown. The hook above has to stay before this return, because
	// hooks must run in the same order at each render.
	if (!amount) return null;
	return (
		<ActionStatus
			status="success"
			heading={formatMessage(successMessages.paymentSuccessfulHeader, { amount })}
			subHeading={message}
			primaryActionButtonLabel={formatMessage(successMessages.primaryButtonLabel)}
			secondaryActionButtonLabel={formatMessage(successMessages.viewReceiptLabel)}
			onPressPrimaryAction={onPressPrimaryAction}
			onPressSecondaryAction={onPressSecondaryAction}
		>
			<PaymentsPromotion
				name={CallToActionName.BRISKO_PAYMENTS_DISCOVER_CARD_PAYMENT_COLLECTION_FLOW_CTA}
				source="Payment Overlay"
				onPress={onPressPrimaryAction}
			/>
		</ActionStatus>
	);
}

interface EarlierPaymentStatusProps {
	payment: EarlierPayment;
	onDone: () => void;
	onViewReceipt: () => void;
}

/** Tells the user that an earlier payment was made, and not the one that was requested now. */
export function EarlierPaymentStatus({
	payment,
	onDone,
	onViewReceipt,
}: EarlierPaymentStatusProps) {
	const { formatMessage } = useIntl();
	const { describeEarlierPayment } = useEarlierPaymentTexts();
	const { heading, text } = describeEarlierPayment(payment);
	return (
		<ActionStatus
			status="notice"
			heading={heading}
			subHeading={text}
			primaryActionButtonLabel={formatMessage(successMessages.primaryButtonLabel)}
			onPressPrimaryAction={onDone}
			secondaryActionButtonLabel={formatMessage(successMessages.viewReceiptLabel)}
			onPressSecondaryAction={onViewReceipt}
		/>
	);
}

interface FailedPaymentStatusProps {
	/**
	 * An empty string counts as missing: the fallback uses || and not ??, so the default
	 * subheading replaces it.
	 */
	message?: string;
	/** It isn't known yet whether it was paid. */
	isUnclear?: boolean;
	onPressPrimaryAction: () => void;
}

/**
 * With isUnclear set, the status is "notice" and the heading changes with it, so the user isn't
 * told of a failure that may not have happened.
 */
export function FailedPaymentStatus({
	message,
	isUnclear = false,
	onPressPrimaryAction,
}: FailedPaymentStatusProps) {
	const { formatMessage } = useIntl();
	return (
		<ActionStatus
			status={isUnclear ? "notice" : "error"}
			heading={formatMessage(
				isUnclear ? failedMessages.unclearHeading : failedMessages.defaultErrorMessage,
			)}
			subHeading={message || formatMessage(failedMessages.defaultSubHeadingErrorMessage)}
			primaryActionButtonLabel={formatMessage(failedMessages.primaryButtonLabel)}
			onPressPrimaryAction={onPressPrimaryAction}
		/>
	);
}

interface PaymentErrorProps {
	error: Error;
	onRetry: () => void;
}

/** Shown when the data for a payment couldn't be loaded. */
export function PaymentError({ error, onRetry }: PaymentErrorProps) {
	const { formatMessage } = useIntl();
	const isOnline = useIsDeviceOnline();
	useEffect(() => {
		// Being offline or losing the network is expected and isn't recorded. The effect depends
		// on isOnline as well, so an error that first appeared offline is recorded once the
		// connection returns, provided it isn't a network failure and the screen is still mounted.
		if (isOnline && !isNetworkFailure(error)) recordError(error);
	}, [error, isOnline]);
	return (
		<ActionStatus
			status="error"
			heading={formatMessage(loadMessages.defaultErrorTitle)}
			subHeading={formatMessage(loadMessages.defaultErrorSubtitle)}
			primaryActionButtonLabel={formatMessage(failedMessages.primaryButtonLabel)}
			onPressPrimaryAction={onRetry}
		/>
	);
}
