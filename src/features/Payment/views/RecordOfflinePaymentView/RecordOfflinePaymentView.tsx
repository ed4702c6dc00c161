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
import { earlierPaymentParams } from "../../hooks/useChargeEnd";
import { usePaymentFlow } from "../../hooks/usePaymentFlow";
import { SelectablePaymentMethods as Methods } from "../../utils";
import { messages } from "./messages";
import { OfflinePaymentDetailsSection } from "./OfflinePaymentDetailsSection";

type Values = OfflinePaymentDetails & { paymentMethod?: Methods };
const scopeContext = { component: "view", isCollectPaymentsRefreshMobile: true };

/** Carries the reason that the next screen shows. */
class NotRecorded extends Error {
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
	const amount = useCurrencyFormat()(paymentAmount) ?? "";
	const events = useCollectPaymentTrackingEvents(workObjectType, workObjectId, sessionId);
	useFocusEffect(useCallback(() => events.recordViewedRecordOfflinePaymentScreenEvent(), [events]));
	const logger = useBriskoLogging({ scope: "RecordOfflinePaymentView", scopeContext });
	const { performCollection } = useProcessingPayment(
		{},
		paymentAmount,
		workObjectId,
		workObjectType,
		logger,
		undefined,
		collectPaymentData.paymentAmount,
	);
	const { endPaid } = usePaymentFlow();
	const { timeZoneName } = useAccountDateInfo();
	const form = useRef<FormHandle<Values>>(null);
	// "Other" on the previous screen stands for all methods that it doesn't list.
	const [start] = useState<Values>(() => ({
		paymentMethod:
			preselectedPaymentMethod === Methods.OFFLINE_OTHER ? undefined : preselectedPaymentMethod,
		transactionDate: serviceNow().toISOString(),
	}));
	const [method, setMethod] = useState(start.paymentMethod);

	const record = async ({ paymentMethod, transactionDate, ...details }: Values) => {
		if (paymentMethod) events.recordClickedRecordOfflinePaymentEvent(paymentMethod);
		// An unchanged date means the time of saving.
		const day = transactionDate !== start.transactionDate && transactionDate;
		const ended = await performCollection(
			{ selectedPaymentType: paymentMethod },
			{ ...details, transactionDate: day ? getNoonOfDay(new Date(day), timeZoneName) : undefined },
		);
		if (ended.isCancelled) throw cancelledByUser;
		if (!ended.paymentRecordId && !ended.earlier) throw new NotRecorded(ended);
		return { ...ended, paymentMethod };
	};
	const shared = { collectPaymentData, sessionId, isOfflinePayment: true, paymentAmount };
	return (
		<View style={styles.screen}>
			<NavigationHeader title={formatMessage(messages.title)} showBriskoAiIcon={false} />
			<Form<Values, PaymentProcessingState & Pick<Values, "paymentMethod">>
				formRef={form}
				initialValues={start}
				saveButtonLabel={formatMessage(messages.recordPaymentButton, { amount })}
				showStickySaveButton={device.system() === "ios"}
				onBeforeSubmit={() => {
					if (isDeviceOnline()) return true;
					showUnavailableNetworkAlert(formatMessage);
					return false;
				}}
				onSubmit={record}
				onSubmitSuccess={({
					paymentRecordId,
					paidAmount = paymentAmount,
					paymentMethod,
					earlier,
				}) => {
					if (earlier) {
						haptics.error();
						return endPaid(
							PAYMENT_OUTCOME_ROUTE,
							earlierPaymentParams(collectPaymentData, earlier),
						);
					}
					haptics.success();
					endPaid(PAYMENT_OUTCOME_ROUTE, {
						...shared,
						paymentMethod,
						paymentAmount: paidAmount,
						paymentSuccessful: true,
						balanceAdjustmentId: paymentRecordId,
					});
				}}
				onSubmitError={(failure: Error) => {
					haptics.error();
					// Keeps the input for a retry, and marks it as unchanged so that leaving asks nothing.
					form.current?.reset(form.current.getValues());
					const { errorMessage, isUnclear, isSettled } =
						failure instanceof NotRecorded ? failure.state : ({} as PaymentProcessingState);
					open(PAYMENT_OUTCOME_ROUTE, {
						...shared,
						paymentMethod: method,
						paymentSuccessful: false,
						paymentOutcomeMessage: errorMessage,
						isUnclear,
						isSettled,
					});
				}}
			>
				<View style={styles.content}>
					<PaymentInformationSection
						collectPaymentData={collectPaymentData}
						formattedPaymentAmount={amount}
					/>
					<OfflinePaymentDetailsSection
						paymentMethod={method}
						onPaymentMethodChange={(next) => {
							events.recordSelectedNewOfflinePaymentMethodEvent(next, method);
							setMethod(next);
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
