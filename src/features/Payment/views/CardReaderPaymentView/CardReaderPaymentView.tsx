import { useNavigation, usePreventRemove } from "@react-navigation/native";
import { useCallback, useLayoutEffect, useMemo } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useBuildHeaderOptions } from "@/components/NavigationHeader";
import { useCollectPaymentTrackingEvents } from "@/features/BriskoPayments";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { navigateBack, type ParamsOf } from "@/navigation/routes";
import { buildThemedStyles, IconButton, Typography } from "@/tessaline";
import { currencyFormat } from "@/utils/format";
import {
	isPaymentComplete,
	isPaymentProcessing,
	READER_LOST,
} from "../../cardReader/paymentReaderState";
import { useCardPresentPayment } from "../../cardReader/useCardPresentPayment";
import { usePaymentReaderEvents } from "../../cardReader/usePaymentReaderEvents";
import { SelectablePaymentMethods as Methods, PayableWorkObjectTypes } from "../../utils";
import { CardReaderPaymentDisplay } from "./CardReaderPaymentDisplay";
import { messages } from "./messages";
import { useReaderOutcome } from "./useReaderOutcome";

type CardReaderPaymentViewProps = ParamsOf<"CardReaderPayment"> & {
	locationId?: string;
	hasNoLocation: boolean;
	onFindLocation: () => void;
};

/** Takes one payment with the card reader, and goes on to its receipt. */
export function CardReaderPaymentView({
	locationId,
	hasNoLocation,
	onFindLocation,
	...params
}: CardReaderPaymentViewProps) {
	const { modelId, route, paymentInfo, tipAmount } = params;
	const styles = useStyles();
	const navigation = useNavigation();
	const { formatMessage } = useIntl();
	const { amountToCharge, currency, sessionId } = paymentInfo;
	const { recordPaymentInitiatedEvent } = useCollectPaymentTrackingEvents(
		route,
		modelId,
		sessionId,
	);
	const [state, retryPayment] = usePaymentReaderEvents({
		...useCardPresentPayment({
			workObjectId: modelId,
			workObjectType: route,
			amount: amountToCharge,
			tipAmount,
			method: Methods.BPAY_READER,
		}),
		amountToCharge,
		locationId,
		onPaymentInitiated: () => recordPaymentInitiatedEvent(Methods.BPAY_READER),
	});
	const { currentStep, isInErrorState, updateProgress, errorText, errorCode } = state;
	useReaderOutcome(state, params);
	const isComplete = isPaymentComplete(state);
	const hasFailed = isInErrorState || hasNoLocation;

	const isBusy = isPaymentProcessing(currentStep) || updateProgress !== undefined;
	const canLeave = hasFailed || !isBusy;
	// What comes after the payment takes this screen's place.
	usePreventRemove(!canLeave && !isComplete, () => undefined);
	const leave = useCallback(() => {
		if (canLeave) navigateBack();
	}, [canLeave]);
	useHardwareBackButton(leave);
	const isInvoice = route === PayableWorkObjectTypes.INVOICE;
	const title = formatMessage(isInvoice ? messages.invoiceHeaderTitle : messages.quoteHeaderTitle);
	const cancelLabel = formatMessage(messages.cancel);
	const header = useBuildHeaderOptions({
		overrides: useMemo(
			() => ({
				title,
				headerLeft: () => (
					<IconButton name="remove" accessibilityLabel={cancelLabel} onPress={leave} />
				),
			}),
			[title, cancelLabel, leave],
		),
	});
	useLayoutEffect(() => navigation.setOptions(header), [navigation, header]);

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
				currentStep={currentStep}
				isInErrorState={hasFailed}
				errorText={errorText}
				isReaderLost={hasNoLocation || errorCode === READER_LOST}
				connectedReaderInfo={state.connectedReaderInfo}
				updateProgress={updateProgress}
				onRetry={hasNoLocation ? onFindLocation : retryPayment}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: {
		flex: 1,
		padding: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
	},
}));
