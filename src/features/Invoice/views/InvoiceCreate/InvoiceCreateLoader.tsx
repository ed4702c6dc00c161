import { useIntl } from "react-intl";
import { FormDependencies, useFormStart } from "@/components/Form";
import { LoadAndError } from "@/components/LoadAndError";
import { useModalTitle } from "@/components/NavigationHeader";
import { useReviewRequest } from "@/features/Job";
import { INVOICES_AND_QUOTES_COUNT_QUERY } from "@/graphql/documents/newWork";
import { CustomFieldAppliesTo, RequestTrigger } from "@/graphql/enums";
import { useClientQuery } from "@/hooks/useClientQuery";
import { useCustomFieldConfigurationsQuery } from "@/hooks/useCustomFieldConfigurationsQuery";
import { useDefaultPaymentOptionsQuery } from "@/hooks/useDefaultPaymentOptionsQuery";
import { useNewAccountViewPageTracking } from "@/hooks/useNewAccountViewPageTracking";
import { useSampleOffer } from "@/hooks/useSampleData";
import { useParams } from "@/navigation/routes";
import { useAccountContext } from "@/providers/Account";
import { VIEWED_INVOICE_CREATE } from "@/utils/analytics";
import { createInitialInvoice } from "./formState";
import { InvoiceCreate } from "./InvoiceCreate";
import { messages } from "./messages";

/** Opens the form once its initial data has loaded. What loads later is filled in. */
export function InvoiceCreateLoader() {
	const { formatMessage } = useIntl();
	useModalTitle(formatMessage(messages.invoiceCreate));
	useNewAccountViewPageTracking({ name: VIEWED_INVOICE_CREATE });
	const { initialInvoice } = useParams("InvoiceCreate");
	const { account } = useAccountContext();
	const clientId = initialInvoice?.selectedClient?.id;
	const customFields = useCustomFieldConfigurationsQuery(CustomFieldAppliesTo.ALL_INVOICES);
	const sample = useSampleOffer(
		INVOICES_AND_QUOTES_COUNT_QUERY,
		({ invoices, quotes }) => invoices.totalCount + quotes.totalCount,
		Boolean(initialInvoice),
	);
	// Only users who may choose payment methods see or send them.
	const paymentOptions = useDefaultPaymentOptionsQuery(!account.allowPaymentToggling);
	const clientQuery = useClientQuery(clientId, "cache-and-network");
	const reviewRequest = useReviewRequest(RequestTrigger.INVOICE);

	const client = clientQuery.data?.client ?? undefined;
	const { initialValues, problem, dependencies } = useFormStart({
		sourceRecords: [{ ...clientQuery, isNeeded: Boolean(clientId), record: client }],
		defaults: { customFields, paymentOptions },
		isBusy: sample.loading,
		getInitialValues: () =>
			createInitialInvoice({
				account,
				customFieldConfigurations: customFields.data?.customFieldConfigurations.nodes ?? [],
				client,
				initialInvoice,
				paymentOptions: paymentOptions.data?.briskoPaymentsSettings,
			}),
	});
	if (!initialValues) return <LoadAndError {...problem} />;
	return (
		<FormDependencies value={[...dependencies, ...reviewRequest.formDependencies]}>
			<InvoiceCreate
				initialInvoice={initialValues}
				allowLocalCache={!initialInvoice}
				showReviewRequest={reviewRequest.isEnabled}
				showPrefill={sample.showPrefill}
			/>
		</FormDependencies>
	);
}
