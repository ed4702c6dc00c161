import { useState } from "react";
import { useIntl } from "react-intl";
import { FormDependencies, useFormStart } from "@/components/Form";
import { LoadAndError } from "@/components/LoadAndError";
import { useModalTitle } from "@/components/NavigationHeader";
import { useFreshRequest, useRequestQuery } from "@/features/Request";
import { CustomFieldAppliesTo } from "@/graphql/enums";
import { useBriskoPaymentsSettings } from "@/hooks/useBriskoPaymentsSettings";
import { useCustomFieldConfigurationsQuery } from "@/hooks/useCustomFieldConfigurationsQuery";
import { useDefaultPaymentOptionsQuery } from "@/hooks/useDefaultPaymentOptionsQuery";
import { useNewAccountViewPageTracking } from "@/hooks/useNewAccountViewPageTracking";
import { toSelectedClient, useClientAndProperty } from "@/modules/SelectClientAndProperty";
import { type ParamsOf, useParams } from "@/navigation/routes";
import { randomUUID } from "@/platform/uuid";
import { useAccountContext } from "@/providers/Account";
import { useAuthorize } from "@/providers/Authorization";
import { useUserContext } from "@/providers/User";
import { useOnMount } from "@/tessaline";
import { recordEvent, VIEWED_PAGE, VIEWED_QUOTE_CREATE } from "@/utils/analytics";
import { copyLineItems, createInitialQuote } from "./formState";
import { messages } from "./messages";
import { QuoteCreate } from "./QuoteCreate";
import { usePrefillAndSend } from "./usePrefillAndSend";
import { usePreloadedReviews } from "./usePreloadedReviews";
import { useQuoteTemplate } from "./useQuoteTemplate";

function useTrackOpening(
	{ clientId, propertyId, requestId, templateId }: NonNullable<ParamsOf<"QuoteCreate">>,
	unsavedQuoteId: string,
): void {
	useNewAccountViewPageTracking({ name: VIEWED_QUOTE_CREATE });
	useOnMount(() =>
		recordEvent({
			name: VIEWED_PAGE,
			customAttributes: {
				name: "Quote Create",
				client_id: clientId,
				property_id: propertyId,
				request_id: requestId,
				template_id: templateId,
				unsaved_quote_id: unsavedQuoteId,
			},
			sendToAmplitude: true,
		}),
	);
}

/** Opens the form once its initial data has loaded. What loads later is filled in. */
export function QuoteCreateLoader() {
	const { formatMessage } = useIntl();
	const params = useParams("QuoteCreate");
	const { clientId, propertyId, requestId, templateId } = params;
	useModalTitle(formatMessage(messages.quoteCreate));

	const [unsavedQuoteId] = useState(randomUUID);
	useTrackOpening(params, unsavedQuoteId);

	const { account } = useAccountContext();
	const { user } = useUserContext();
	const { can } = useAuthorize();
	const customFields = useCustomFieldConfigurationsQuery(CustomFieldAppliesTo.ALL_QUOTES);
	const hasSource = Boolean(clientId || propertyId || requestId || templateId);
	const {
		isPrefilling,
		loading: isCountingQuotes,
		...creationOptionsMenuProps
	} = usePrefillAndSend(hasSource);
	const { client, property, sourceRecords } = useClientAndProperty(params);
	// The request may have changed since its screen loaded it.
	const requestQuery = useRequestQuery(requestId, "cache-and-network", {
		withAllLineItems: true,
	});
	const { quoteTemplate, ...templateQuery } = useQuoteTemplate(templateId);
	// Only users who may choose payment methods see or send them.
	const paymentOptions = useDefaultPaymentOptionsQuery(!account.allowPaymentToggling);
	const paymentsSettings = useBriskoPaymentsSettings();
	const reviews = usePreloadedReviews();

	const defaultPaymentOptions = paymentOptions.data?.briskoPaymentsSettings;
	const request = requestQuery.data?.request;
	const templateLineItems = copyLineItems(quoteTemplate?.lineItems);
	const {
		initialValues: initialQuote,
		problem,
		dependencies,
	} = useFormStart({
		sourceRecords: [
			...sourceRecords,
			{ ...requestQuery, isNeeded: Boolean(requestId), record: request },
			{ ...templateQuery, isNeeded: Boolean(templateId), record: quoteTemplate },
		],
		defaults: { customFields, paymentMethodOnFile: paymentsSettings, paymentOptions, reviews },
		isBusy: isCountingQuotes,
		getInitialValues: () =>
			createInitialQuote({
				account,
				customFieldConfigurations: customFields.data?.customFieldConfigurations.nodes ?? [],
				client: client && toSelectedClient(client),
				property,
				salespersonId: can("viewSalespersonAttribution") ? user.id : undefined,
				requestId,
				title: request?.title ?? undefined,
				quoteTemplateId: templateId,
				template: quoteTemplate,
				lineItems: [...copyLineItems(request?.allLineItems?.nodes), ...templateLineItems],
				unsavedQuoteId,
				reviewsSection: reviews.preloadedReviews,
				allowPortelloCreditCardPayments:
					defaultPaymentOptions?.quoteAllowPortelloCreditCardPayments,
				allowPortelloAchPayments: defaultPaymentOptions?.quoteAllowPortelloAchPayments,
				mandatoryPaymentMethodOnFile: paymentsSettings.data?.mandatoryPaymentMethodOnFile?.enabled,
			}),
	});

	const fetchRequest = useFreshRequest(requestId ?? "", { withAllLineItems: true });
	async function fetchLineItems() {
		const newestRequest = await fetchRequest();
		if (!newestRequest) return undefined;
		return [...copyLineItems(newestRequest.allLineItems?.nodes), ...templateLineItems];
	}

	const draftId = [clientId, propertyId, templateId, requestId].map((id) => id ?? "");
	if (!initialQuote) return <LoadAndError {...problem} />;
	return (
		<FormDependencies value={dependencies}>
			<QuoteCreate
				initialQuote={initialQuote}
				seenState={params.seenState}
				fetchLineItems={requestId ? fetchLineItems : undefined}
				draftId={isPrefilling ? undefined : draftId}
				creationOptionsMenuProps={creationOptionsMenuProps}
			/>
		</FormDependencies>
	);
}
