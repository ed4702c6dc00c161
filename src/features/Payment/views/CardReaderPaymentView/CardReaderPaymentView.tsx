import { useNavigation, usePreventRemove } from "@react-navigation/native";
import { useCallback, useEffect, useLayoutEffect, useMemo } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useBuildHeaderOptions } from "@/components/NavigationHeader";
import { useCollectPaymentTrackingEvents } from "@/features/BriskoPayments";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { navigateBack, type ParamsOf } from "@/navigation/routes";
import { power } from "@/platform/power";
import { buildThemedStyles, IconButton, Typography } from "@/tessaline";
import { currencyFormat } from "@/utils/format";
import {
	type CardReaderStep,
	isCancelled,
	isPaymentComplete,
	isPaymentProcessing,
} from "../../cardReader/paymentReaderState";
import { useCardPresentPayment } from "../../cardReader/useCardPresentPayment";
import { usePaymentReaderEvents } from "../../cardReader/usePaymentReaderEvents";
import { messages as chargeMessages } from "../../charging/messages";
import { SelectablePaymentMethods as Methods, PayableWorkObjectTypes } from "../../utils";
import { CardReaderPaymentDisplay } from "./CardReaderPaymentDisplay";
import { getFailureText } from "./getFailureText";
import { messages } from "./messages";
import { useOpenReaderOutcome } from "./useOpenReaderOutcome";

type CardReaderPaymentViewProps = ParamsOf<"CardReaderPayment"> & {
	locationId?: string;
	hasNoLocation: boolean;
	/** The location is unknown because the service couldn't be reached. */
	isServiceUnreachable: boolean;
	onFindLocation: () => void;
	/** For a payment on the phone itself. */
	tapToPayOptions?: Pick<
		Parameters<typeof usePaymentReaderEvents>[0],
		"initialState" | "tapToPayConfig" | "tosAcceptancePermitted" | "hasAcceptedTtpIosTos"
	>;
	/** Called at every step. */
	onStep?: (step: CardReaderStep) => void;
};

/** Takes one payment with the card reader or the phone, and then opens the outcome. */
export function CardReaderPaymentView({
	locationId,
	hasNoLocation,
	isServiceUnreachable,
	onFindLocation,
	tapToPayOptions,
	onStep,
	...params
}: CardReaderPaymentViewProps) {
	const method = tapToPayOptions ? Methods.BPAY_TAP_TO_PAY : Methods.BPAY_READER;
	const { modelId, route, paymentInfo, tipAmount } = params;
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { amountToCharge, currency, sessionId } = paymentInfo;
	const { recordPaymentInitiatedEvent } = useCollectPaymentTrackingEvents(
		route,
		modelId,
		sessionId,
	);
	const cardPresentPayment = useCardPresentPayment({
		workObjectId: modelId,
		workObjectType: route,
		amount: amountToCharge,
		tipAmount,
		method,
		balance: paymentInfo.outstandingBalance,
	});
	const [state, retryPayment, connectReader] = usePaymentReaderEvents({
		...cardPresentPayment,
		amountToCharge,
		locationId,
		onPaymentInitiated: () => recordPaymentInitiatedEvent(method),
		...tapToPayOptions,
	});
	const { currentStep, isInErrorState, updateProgress } = state;
	useOpenReaderOutcome(state, params);
	useEffect(() => onStep?.(currentStep), [currentStep, onStep]);
	const isComplete = isPaymentComplete(state);
	const hasFailed = isInErrorState || hasNoLocation;
	// Locking the phone disconnects the reader, even during a software update that takes minutes.
	const needsReader = !hasFailed && !state.earlierPayment;
	useEffect(() => {
		if (needsReader) return power.keepAwake();
	}, [needsReader]);

	const isBusy = isPaymentProcessing(state) || updateProgress !== undefined;
	const canLeave = hasFailed || !isBusy;
	// After the payment another screen replaces this one, so it may be left then.
	usePreventRemove(!canLeave && !isComplete, () => undefined);
	const leaveIfPossible = useCallback(() => {
		if (canLeave) navigateBack();
	}, [canLeave]);
	useHardwareBackButton(leaveIfPossible);
	const isInvoice = route === PayableWorkObjectTypes.INVOICE;
	const title = formatMessage(isInvoice ? messages.invoiceHeaderTitle : messages.quoteHeaderTitle);
	useCancelHeader(title, leaveIfPossible);

	const errorText =
		hasNoLocation && isServiceUnreachable
			? formatMessage(chargeMessages.notSent)
			: getFailureText(state, formatMessage);
	return (
		<View style={styles.screen}>
			<Typography align="center" color="subdued" lineHeight="jumbo">
				{formatMessage(messages.genericPaymentMessage, {
					formattedBalance: (
						<Typography key="amount" size="jumbo" fontWeight="extraBold" color="heading">
							{`\n${currencyFormat(currency, amountToCharge + (tipAmount ?? 0))}`}
						</Typography>
					),
				})}
			</Typography>
			<CardReaderPaymentDisplay
				isTapToPay={Boolean(tapToPayOptions)}
				currentStep={currentStep}
				isAuthorizing={state.isAuthorizing}
				isInErrorState={hasFailed && !isCancelled(state)}
				earlierPayment={state.earlierPayment}
				isSettled={state.isSettled}
				nearbyReaders={state.nearbyReaders}
				onChooseReader={connectReader}
				errorText={errorText}
				connectedReaderInfo={state.connectedReaderInfo}
				updateProgress={updateProgress}
				onRetry={hasNoLocation ? onFindLocation : retryPayment}
			/>
		</View>
	);
}

/** Shows a header with a button that cancels the payment. */
function useCancelHeader(title: string, onCancel: () => void): void {
	const navigation = useNavigation();
	const { formatMessage } = useIntl();
	const cancelLabel = formatMessage(messages.cancel);
	const overrides = useMemo(
		() => ({
			title,
			headerLeft: () => (
				<IconButton name="remove" accessibilityLabel={cancelLabel} onPress={onCancel} />
			),
		}),
		[title, cancelLabel, onCancel],
	);
	const headerOptions = useBuildHeaderOptions({ overrides });
	useLayoutEffect(() => navigation.setOptions(headerOptions), [navigation, headerOptions]);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: {
		flex: 1,
		padding: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
	},
}));
