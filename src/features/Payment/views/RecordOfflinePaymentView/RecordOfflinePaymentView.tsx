import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { Form } from "@/components/Form";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useCollectPaymentTrackingEvents } from "@/features/BriskoPayments";
import { cancelledByUser } from "@/graphql/submit";
import { useAccountDateInfo, useCurrencyFormat } from "@/hooks/useAccountFormats";
import { open, PAYMENT_OUTCOME_ROUTE, useParams } from "@/navigation/routes";
import { device } from "@/platform/device";
import { haptics } from "@/platform/haptics";
import { buildThemedStyles, type FormHandle } from "@/tessaline";
import { getNoonOfDay } from "@/utils/format";
import { isDeviceOnline, serviceNow, showUnavailableNetworkAlert } from "@/utils/network";
import type { OfflinePaymentDetails } from "../../charging";
import { PaymentInformationSection } from "../../components/ReviewDetails";
import { type PaymentProcessingState, useBriskoLogging, useProcessingPayment } from "../../hooks";
import { earlierPaymentParams } from "../../hooks/useOpenChargeOutcome";
import { usePaymentFlow } from "../../hooks/usePaymentFlow";
import { SelectablePaymentMethods as Methods } from "../../utils";
import { messages } from "./messages";
import { OfflinePaymentDetailsSection } from "./OfflinePaymentDetailsSection";

type FormValues = OfflinePaymentDetails & { paymentMethod?: Methods };
type RecordingResult = PaymentProcessingState & { paymentMethod?: Methods };
const scopeContext = { component: "view", isCollectPaymentsRefreshMobile: true };

/** Carries the reason that the next screen shows. */
class NotRecordedError extends Error {
	constructor(readonly state: PaymentProcessingState) {
		super(state.errorMessage);
	}
}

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
	const logger = useBriskoLogging({ scope: "RecordOfflinePaymentView", scopeContext });
	// The form's details are given to `performCollection` when it is saved.
	const detailsBeforeSave: OfflinePaymentDetails = {};
	const tipAmount = undefined;
	const balance = collectPaymentData.paymentAmount;
	const { performCollection } = useProcessingPayment(
		detailsBeforeSave,
		paymentAmount,
		workObjectId,
		workObjectType,
		logger,
		tipAmount,
		balance,
	);
	const { finishPaymentFlow } = usePaymentFlow();
	const { timeZoneName } = useAccountDateInfo();
	const formRef = useRef<FormHandle<FormValues>>(null);
	// "Other" on the previous screen stands for all methods that it doesn't list.
	const [initialValues] = useState<FormValues>(() => ({
		paymentMethod:
			preselectedPaymentMethod === Methods.OFFLINE_OTHER ? undefined : preselectedPaymentMethod,
		transactionDate: serviceNow().toISOString(),
	}));
	const [selectedMethod, setSelectedMethod] = useState(initialValues.paymentMethod);

	const recordPayment = async ({ paymentMethod, transactionDate, ...details }: FormValues) => {
		if (paymentMethod) events.recordClickedRecordOfflinePaymentEvent(paymentMethod);
		const offlineDetails: OfflinePaymentDetails = details;
		// An unchanged date means the time of saving.
		const isDateChanged = transactionDate !== initialValues.transactionDate;
		if (transactionDate && isDateChanged)
			offlineDetails.transactionDate = getNoonOfDay(new Date(transactionDate), timeZoneName);
		const result = await performCollection({ selectedPaymentType: paymentMethod }, offlineDetails);
		if (result.isCancelled) throw cancelledByUser;
		if (!result.paymentRecordId && !result.earlierPayment) throw new NotRecordedError(result);
		return { ...result, paymentMethod };
	};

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
				onSubmit={recordPayment}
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
