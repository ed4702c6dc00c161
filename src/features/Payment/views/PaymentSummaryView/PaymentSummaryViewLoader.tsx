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
import { withBalance } from "../../hooks/useTodaysBalance";
import { PayableWorkObjectTypes } from "../../utils";
import { messages } from "./messages";
import { PaymentSummaryView } from "./PaymentSummaryView";

const scopeContext = { component: "loader", isCollectPaymentsRefreshMobile: true };

/** Loads the summary for the payer. Cached data is shown at once. */
export function PaymentSummaryViewLoader() {
	const params = useParams("PaymentSummary");
	const { workObjectId, workObjectType } = params.collectPaymentData;
	const latest = useLatest(params);
	const navigation = useNavigation<{ setParams: (params: object) => void }>();
	const { formatMessage } = useIntl();
	const { recordErrorLog } = useBriskoLogging({ scope: "PaymentSummaryView", scopeContext });
	const isInvoice = workObjectType === PayableWorkObjectTypes.INVOICE;
	const invoice = useInvoiceQuery(workObjectId, !isInvoice);
	const quote = useQuoteQuery(workObjectId, "cache-and-network", isInvoice, true);
	const workObject = isInvoice ? invoice : quote;
	const settings = useBriskoPaymentsSettings();

	const due =
		invoice.data?.invoice?.amounts?.invoiceBalance ??
		quote.data?.quote?.amounts?.outstandingDepositAmount;
	const isOther = due !== undefined && due > 0 && due !== params.collectPaymentData.paymentAmount;
	// The total must match the button below it. Cached data may be older than the button, so only an answer counts.
	const mustFollow = isOther && !workObject.loading && !workObject.error;
	useEffect(() => {
		if (mustFollow) navigation.setParams(withBalance(latest.current, due));
	}, [mustFollow, due, navigation]);
	const [isShown, setIsShown] = useState(false);
	// Once shown, the summary stays mounted during refetches, since it holds the payer's tip.
	const isCurrent = Boolean(workObject.data) && (isShown || !isOther);
	const isKnown = isCurrent && Boolean(settings.data);
	if (isKnown && !isShown) setIsShown(true);

	const [failed, query, action] = isCurrent
		? (["paymentSettingsError", settings, "load_payment_settings_data"] as const)
		: (["workObjectDataError", workObject, "load_work_object_payment_data"] as const);
	const error = isKnown ? undefined : query.error;
	useEffect(() => {
		if (error) recordErrorLog(messages[failed].defaultMessage, { action, error: error.message });
	}, [error, failed, action, recordErrorLog]);
	return (
		<>
			<NavigationHeader title={formatMessage(messages.title)} showBriskoAiIcon={false} />
			{isKnown ? (
				<PaymentSummaryView
					{...params}
					invoiceData={invoice.data?.invoice ?? undefined}
					quoteData={quote.data?.quote ?? undefined}
					tipsEnabled={settings.data?.allowTips?.enabled === true}
				/>
			) : (
				<LoadAndError loading={!error} error={error} onRetry={query.refetch} />
			)}
		</>
	);
}
