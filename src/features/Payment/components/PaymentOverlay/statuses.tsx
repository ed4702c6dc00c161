import { useEffect } from "react";
import { useIntl } from "react-intl";
import { Pressable, View, type ViewStyle } from "react-native";
import { ActionStatus } from "@/components/ActionStatus";
import { PaymentsPromotion } from "@/components/MarketingCard";
import { checkingMessages } from "@/components/UnconfirmedRequestNotice";
import { CallToActionName } from "@/hooks/useCallToAction";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { buildThemedStyles, Text, useAnnouncement } from "@/tessaline";
import { recordError } from "@/utils/logging";
import { isNetworkFailure } from "@/utils/network";
import { useIsChecking } from "@/utils/unconfirmedRequests";
import type { EarlierPayment } from "../../charging";
import { useEarlierPaymentTexts } from "../../hooks";
import { failedMessages, loadMessages, overlayMessages, successMessages } from "./messages";

interface SuccessPaymentStatusProps {
	/** The collected amount as text. Nothing is shown without it. */
	amountCurrencyFormatted?: string;
	message?: string;
	onPressPrimaryAction: () => void;
	onPressSecondaryAction: () => void;
}

export function SuccessPaymentStatus({
	amountCurrencyFormatted: amount,
	message,
	...actions
}: SuccessPaymentStatusProps) {
	const { formatMessage } = useIntl();
	return amount ? (
		<ActionStatus
			status="success"
			heading={formatMessage(successMessages.paymentSuccessfulHeader, { amount })}
			subHeading={message}
			primaryActionButtonLabel={formatMessage(successMessages.primaryButtonLabel)}
			secondaryActionButtonLabel={formatMessage(successMessages.viewReceiptLabel)}
			{...actions}
		>
			<PaymentsPromotion
				name={CallToActionName.BRISKO_PAYMENTS_DISCOVER_CARD_PAYMENT_COLLECTION_FLOW_CTA}
				source="Payment Overlay"
				onPress={actions.onPressPrimaryAction}
			/>
		</ActionStatus>
	) : null;
}

interface EarlierPaymentStatusProps {
	payment: EarlierPayment;
	onDone: () => void;
	onViewReceipt: () => void;
}

/** Tells the user that an earlier payment was made, and not the wanted one. */
export function EarlierPaymentStatus({
	payment,
	onDone,
	onViewReceipt,
}: EarlierPaymentStatusProps) {
	const { formatMessage } = useIntl();
	const { heading, text } = useEarlierPaymentTexts().describeEarlierPayment(payment);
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
	message?: string;
	/** It isn't known yet whether it was paid. */
	isUnclear?: boolean;
	onPressPrimaryAction: () => void;
}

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

/** Covers its container during a charge, and blocks all touches. */
export function DisableMask({ styleOverrides }: { styleOverrides?: ViewStyle }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const endsAbove = styleOverrides?.bottom !== undefined;
	const isChecking = useIsChecking();
	const announcement = formatMessage(
		isChecking ? checkingMessages.checking : overlayMessages.paymentOverlayDisabledA11yLabel,
	);
	useAnnouncement(announcement);
	return (
		<Pressable
			accessible
			accessibilityLabel={announcement}
			accessibilityRole="progressbar"
			style={[styles.mask, !endsAbove && styles.whole, styleOverrides]}
		>
			{isChecking ? (
				<View style={styles.checking}>
					<Text align="center">{formatMessage(checkingMessages.checking)}</Text>
				</View>
			) : null}
		</Pressable>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	mask: {
		position: "absolute",
		top: 0,
		left: 0,
		width: "100%",
		alignItems: "center",
		justifyContent: "center",
		zIndex: tokens["elevation-modal"],
		backgroundColor: tokens["color-overlay--dimmed"],
	},
	whole: { height: "100%" },
	checking: {
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-small"],
		borderRadius: tokens["radius-base"],
		backgroundColor: tokens["color-surface"],
	},
}));
