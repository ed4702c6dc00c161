import { useEffect } from "react";
import { useIntl } from "react-intl";
import { LoadAndError } from "@/components/LoadAndError";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useInvoiceQuery } from "@/features/Invoice";
import { useQuoteQuery } from "@/features/Quote";
import { useBriskoPaymentsSettings } from "@/hooks/useBriskoPaymentsSettings";
import { useParams } from "@/navigation/routes";
import { useBriskoLogging } from "../../hooks";
import { PayableWorkObjectTypes } from "../../utils";
import { messages } from "./messages";
import { PaymentSummaryView } from "./PaymentSummaryView";

const scopeContext = { component: "loader", isCollectPaymentsRefreshMobile: true };

/** Shows the payer what he pays for. What the phone holds of it stands at once. */
export function PaymentSummaryViewLoader() {
	const params = useParams("PaymentSummary");
	const { workObjectId, workObjectType } = params.collectPaymentData;
	const { formatMessage } = useIntl();
	const { recordErrorLog } = useBriskoLogging({ scope: "PaymentSummaryView", scopeContext });
	const isInvoice = workObjectType === PayableWorkObjectTypes.INVOICE;
	const invoice = useInvoiceQuery(workObjectId, !isInvoice);
	const quote = useQuoteQuery(workObjectId, "cache-and-network", isInvoice, true);
	const workObject = isInvoice ? invoice : quote;
	const settings = useBriskoPaymentsSettings();

	const [failed, query, action] = !workObject.data
		? (["workObjectDataError", workObject, "load_work_object_payment_data"] as const)
		: (["paymentSettingsError", settings, "load_payment_settings_data"] as const);
	const error = query.data ? undefined : query.error;
	useEffect(() => {
		if (error) recordErrorLog(formatMessage(messages[failed]), { action, error: error.message });
	}, [error, failed, action, recordErrorLog, formatMessage]);
	const isKnown = workObject.data && settings.data;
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
