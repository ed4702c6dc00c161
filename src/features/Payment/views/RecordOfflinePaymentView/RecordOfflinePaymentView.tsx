import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { Form } from "@/components/Form";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useCollectPaymentTrackingEvents } from "@/features/BriskoPayments";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { open, PAYMENT_OUTCOME_ROUTE, useParams } from "@/navigation/routes";
import { device } from "@/platform/device";
import { haptics } from "@/platform/haptics";
import { buildThemedStyles, type FormHandle } from "@/tessaline";
import { isDeviceOnline, serviceNow, showUnavailableNetworkAlert } from "@/utils/network";
import { PaymentInformationSection } from "../../components/ReviewDetails";
import { earlierPaymentParams } from "../../hooks/useOpenChargeOutcome";
import { usePaymentFlow } from "../../hooks/usePaymentFlow";
import { SelectablePaymentMethods as Methods } from "../../utils";
import { messages } from "./messages";
import { OfflinePaymentDetailsSection } from "./OfflinePaymentDetailsSection";
import {
	type FormValues,
	NotRecordedError,
	type RecordingResult,
	useRecordOfflinePayment,
} from "./useRecordOfflinePayment";

/** Records a payment that was made outside the system. */
export function RecordOfflinePaymentView() {
	const params = useParams("RecordOfflinePayment");
	const { collectPaymentData, paymentAmount, preselectedPaymentMethod, sessionId } = params;
	const { workObjectId, workObjectType } = collectPaymentData;
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const amount = formatCurrency(paymentAmount) ?? "";
	const events = useCollectPaymentTrackingEvents(workObjectType, workObjectId, sessionId);
	useFocusEffect(useCallback(() => events.recordViewedRecordOfflinePaymentScreenEvent(), [events]));
	const { finishPaymentFlow } = usePaymentFlow();
	const formRef = useRef<FormHandle<FormValues>>(null);
	// "Other" on the previous screen stands for all methods that it doesn't list.
	const [initialValues] = useState<FormValues>(() => ({
		paymentMethod:
			preselectedPaymentMethod === Methods.OFFLINE_OTHER ? undefined : preselectedPaymentMethod,
		transactionDate: serviceNow().toISOString(),
	}));
	const [selectedMethod, setSelectedMethod] = useState(initialValues.paymentMethod);

	const recordPayment = useRecordOfflinePayment(params, initialValues.transactionDate);
	const outcomeParams = { collectPaymentData, sessionId, isOfflinePayment: true, paymentAmount };
	const showRecordedPayment = (result: RecordingResult) => {
		if (result.earlierPayment) {
			haptics.error();
			return finishPaymentFlow(
				PAYMENT_OUTCOME_ROUTE,
				earlierPaymentParams(collectPaymentData, result.earlierPayment),
			);
		}
		haptics.success();
		finishPaymentFlow(PAYMENT_OUTCOME_ROUTE, {
			...outcomeParams,
			paymentMethod: result.paymentMethod,
			paymentAmount: result.paidAmount ?? paymentAmount,
			paymentSuccessful: true,
			balanceAdjustmentId: result.paymentRecordId,
		});
	};
	const showFailure = (failure: Error) => {
		haptics.error();
		// Keeps the input for a retry, and marks it as unchanged so that leaving asks nothing.
		formRef.current?.reset(formRef.current.getValues());
		const failedState = failure instanceof NotRecordedError ? failure.state : undefined;
		open(PAYMENT_OUTCOME_ROUTE, {
			...outcomeParams,
			paymentMethod: selectedMethod,
			paymentSuccessful: false,
			paymentOutcomeMessage: failedState?.errorMessage,
			isUnclear: failedState?.isUnclear,
			isSettled: failedState?.isSettled,
		});
	};
	return (
		<View style={styles.screen}>
			<NavigationHeader title={formatMessage(messages.title)} showBriskoAiIcon={false} />
			<Form<FormValues, RecordingResult>
				formRef={formRef}
				initialValues={initialValues}
				saveButtonLabel={formatMessage(messages.recordPaymentButton, { amount })}
				showStickySaveButton={device.system() === "ios"}
				onBeforeSubmit={() => {
					if (isDeviceOnline()) return true;
					showUnavailableNetworkAlert(formatMessage);
					return false;
				}}
				onSubmit={(values) => {
					if (values.paymentMethod)
						events.recordClickedRecordOfflinePaymentEvent(values.paymentMethod);
					return recordPayment(values);
				}}
				onSubmitSuccess={showRecordedPayment}
				onSubmitError={showFailure}
			>
				<View style={styles.content}>
					<PaymentInformationSection
						collectPaymentData={collectPaymentData}
						formattedPaymentAmount={amount}
					/>
					<OfflinePaymentDetailsSection
						paymentMethod={selectedMethod}
						onPaymentMethodChange={(newMethod) => {
							events.recordSelectedNewOfflinePaymentMethodEvent(newMethod, selectedMethod);
							setSelectedMethod(newMethod);
						}}
					/>
				</View>
			</Form>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, backgroundColor: tokens["color-surface"] },
	content: { gap: tokens["space-large"], paddingHorizontal: tokens["space-base"] },
}));
