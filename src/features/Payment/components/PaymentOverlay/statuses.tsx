import { useEffect } from "react";
import { useIntl } from "react-intl";
import { Pressable, type ViewStyle } from "react-native";
import { ActionStatus } from "@/components/ActionStatus";
import { PaymentsPromotion } from "@/components/MarketingCard";
import { CallToActionName } from "@/hooks/useCallToAction";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { buildThemedStyles } from "@/tessaline";
import { recordError } from "@/utils/logging";
import { isNetworkFailure } from "@/utils/network";
import { failedMessages, loadMessages, overlayMessages, successMessages } from "./messages";

interface SuccessPaymentStatusProps {
	/** What was collected, as text; without it there is nothing to tell. */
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

interface FailedPaymentStatusProps {
	message?: string;
	onPressPrimaryAction: () => void;
}

export function FailedPaymentStatus({ message, onPressPrimaryAction }: FailedPaymentStatusProps) {
	const { formatMessage } = useIntl();
	return (
		<ActionStatus
			status="error"
			heading={formatMessage(failedMessages.defaultErrorMessage)}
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

/** What is needed to take a payment couldn't be had. */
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

/** Lies over everything else in its container while money moves, and takes all touches. */
export function DisableMask({ styleOverrides }: { styleOverrides?: ViewStyle }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const endsAbove = styleOverrides?.bottom !== undefined;
	return (
		<Pressable
			accessible
			accessibilityLabel={formatMessage(overlayMessages.paymentOverlayDisabledA11yLabel)}
			accessibilityLiveRegion="polite"
			accessibilityRole="progressbar"
			style={[styles.mask, !endsAbove && styles.whole, styleOverrides]}
		/>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	mask: {
		position: "absolute",
		top: 0,
		left: 0,
		width: "100%",
		zIndex: tokens["elevation-modal"],
		backgroundColor: tokens["color-overlay--dimmed"],
	},
	whole: { height: "100%" },
}));
