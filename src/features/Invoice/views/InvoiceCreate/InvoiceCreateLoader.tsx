import { useState } from "react";
import { useIntl } from "react-intl";
import { FormQuestions, questionOf } from "@/components/Form";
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
import { createInitialInvoice, type InvoiceCreateFormState } from "./formState";
import { InvoiceCreate } from "./InvoiceCreate";
import { messages } from "./messages";

/** Opens the form once its initial data has loaded. Later refetches don't reopen it. */
export function InvoiceCreateLoader() {
	useModalTitle(useIntl().formatMessage(messages.invoiceCreate));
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
	const clientQuery = useClientQuery(clientId);
	const reviewRequest = useReviewRequest(RequestTrigger.INVOICE);

	// Leaves out the query for the sample: if that fails, only the sample isn't offered.
	const sources = [customFields, paymentOptions, clientQuery];
	const failed = sources.find(({ error }) => error);
	// Each query reports its own errors.
	const retry = () =>
		Promise.allSettled(sources.filter(({ error }) => error).map(({ refetch }) => refetch()));

	const client = clientQuery.data?.client ?? undefined;
	const isPending =
		(customFields.loading && !customFields.data) ||
		sample.loading ||
		(paymentOptions.loading && !paymentOptions.data) ||
		Boolean(clientId && !client);
	const payments = paymentOptions.data?.briskoPaymentsSettings;
	const areDefaultsKnown = Boolean(
		customFields.data && (paymentOptions.data || !account.allowPaymentToggling),
	);
	const createInitial = () =>
		createInitialInvoice({
			account,
			customFieldConfigurations: customFields.data?.customFieldConfigurations.nodes ?? [],
			client,
			initialInvoice,
			payments,
		});
	// Offline, the form opens without the business's defaults. They are filled in once loaded.
	const [opened, setOpened] = useState<{
		initial: InvoiceCreateFormState;
		later?: InvoiceCreateFormState;
	}>();
	if (!opened && !isPending && !clientQuery.error) setOpened({ initial: createInitial() });
	if (opened && !opened.later && areDefaultsKnown) setOpened({ ...opened, later: createInitial() });

	if (!opened)
		return (
			<LoadAndError loading={!clientQuery.error} error={failed?.error} onRetry={failed && retry} />
		);
	return (
		<FormQuestions
			value={[
				questionOf("customFields", customFields),
				...(account.allowPaymentToggling ? [questionOf("paymentOptions", paymentOptions)] : []),
				...reviewRequest.questions,
			]}
		>
			<InvoiceCreate
				initialInvoice={opened.initial}
				laterDefaults={opened.later}
				allowLocalCache={!initialInvoice}
				showReviewRequest={reviewRequest.isShown}
				showPrefill={sample.showPrefill}
			/>
		</FormQuestions>
	);
}
