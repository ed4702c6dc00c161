import { useNavigation } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { LoadAndError } from "@/components/LoadAndError";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useInvoiceQuery } from "@/features/Invoice";
import { useQuoteQuery } from "@/features/Quote";
import { useBriskoPaymentsSettings } from "@/hooks/useBriskoPaymentsSettings";
import { useParams } from "@/navigation/routes";
import { useLatest } from "@/utils/useLatest";
import { useBriskoLogging } from "../../hooks";
import { withCurrentBalance } from "../../hooks/useBalanceUpdate";
import { PayableWorkObjectTypes } from "../../utils";
import { messages } from "./messages";
import { PaymentSummaryView } from "./PaymentSummaryView";

const scopeContext = { component: "loader", isCollectPaymentsRefreshMobile: true };

/** Loads the summary for the payer. Cached data is shown at once. */
export function PaymentSummaryViewLoader() {
	const params = useParams("PaymentSummary");
	const { workObjectId, workObjectType } = params.collectPaymentData;
	const latestParamsRef = useLatest(params);
	const navigation = useNavigation<{ setParams: (params: object) => void }>();
	const { formatMessage } = useIntl();
	const { recordErrorLog } = useBriskoLogging({ scope: "PaymentSummaryView", scopeContext });
	const isInvoice = workObjectType === PayableWorkObjectTypes.INVOICE;
	const invoice = useInvoiceQuery(workObjectId, !isInvoice);
	const approvedLineItems = true;
	const quote = useQuoteQuery(workObjectId, "cache-and-network", isInvoice, approvedLineItems);
	const workObject = isInvoice ? invoice : quote;
	const settings = useBriskoPaymentsSettings();

	const amountDue =
		invoice.data?.invoice?.amounts?.invoiceBalance ??
		quote.data?.quote?.amounts?.outstandingDepositAmount;
	const isBalanceDifferent =
		amountDue !== undefined &&
		amountDue > 0 &&
		amountDue !== params.collectPaymentData.paymentAmount;
	// The total must match the button below it. Cached data may be older than the button, so only a response counts.
	const shouldUpdateParams = isBalanceDifferent && !workObject.loading && !workObject.error;
	useEffect(() => {
		if (shouldUpdateParams)
			navigation.setParams(withCurrentBalance(latestParamsRef.current, amountDue));
	}, [shouldUpdateParams, amountDue, navigation]);
	const [wasShown, setWasShown] = useState(false);
	// Once shown, the summary stays mounted during refetches, since it holds the payer's tip.
	const isWorkObjectReady = Boolean(workObject.data) && (wasShown || !isBalanceDifferent);
	const isReady = isWorkObjectReady && Boolean(settings.data);
	if (isReady && !wasShown) setWasShown(true);

	const missingQuery = isWorkObjectReady ? settings : workObject;
	const error = isReady ? undefined : missingQuery.error;
	useEffect(() => {
		if (!error) return;
		if (isWorkObjectReady)
			recordErrorLog(messages.paymentSettingsError.defaultMessage, {
				action: "load_payment_settings_data",
				error: error.message,
			});
		else
			recordErrorLog(messages.workObjectDataError.defaultMessage, {
				action: "load_work_object_payment_data",
				error: error.message,
			});
	}, [error, isWorkObjectReady, recordErrorLog]);
	return (
		<>
			<NavigationHeader title={formatMessage(messages.title)} showBriskoAiIcon={false} />
			{isReady ? (
				<PaymentSummaryView
					{...params}
					invoiceData={invoice.data?.invoice ?? undefined}
					quoteData={quote.data?.quote ?? undefined}
					tipsEnabled={settings.data?.allowTips?.enabled === true}
				/>
			) : (
				<LoadAndError loading={!error} error={error} onRetry={missingQuery.refetch} />
			)}
		</>
	);
}
