import { useEffect, useState } from "react";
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
import { useClientAndProperty } from "@/modules/SelectClientAndProperty";
import { useParams } from "@/navigation/routes";
import { randomUUID } from "@/platform/uuid";
import { useAccountContext } from "@/providers/Account";
import { useAuthorize } from "@/providers/Authorization";
import { useUserContext } from "@/providers/User";
import { recordEvent, VIEWED_PAGE, VIEWED_QUOTE_CREATE } from "@/utils/analytics";
import { type ReviewsSectionContent, useReviews } from "../../QuoteLayoutSections";
import { useSectionsTreatment } from "./components/Sections";
import { copyLineItems, createInitialQuote } from "./formState";
import { messages } from "./messages";
import { QuoteCreate } from "./QuoteCreate";
import { usePrefillAndSend } from "./usePrefillAndSend";
import { useQuoteTemplate } from "./useQuoteTemplate";

/** The best reviews, which a new quote shows by default. */
function usePreloadedReviews() {
	const isShown = useSectionsTreatment() === "wip";
	// Without the section, the form doesn't wait for the reviews, and their errors don't matter.
	const { reviews, reviewsLoading, reviewsError, hasLoaded, refetch } = useReviews(!isShown);
	const praise = reviews.filter(({ comment, rating }) => comment && (rating ?? 0) > 3).slice(0, 3);
	const preloadedReviews: ReviewsSectionContent = { reviews: praise };
	return {
		preloadedReviews,
		data: !isShown || hasLoaded || undefined,
		loading: reviewsLoading,
		error: reviewsError,
		refetch,
	};
}

/** Opens the form once its initial data has loaded. What loads later is filled in. */
export function QuoteCreateLoader() {
	const { formatMessage } = useIntl();
	const params = useParams("QuoteCreate");
	const { clientId, propertyId, requestId, templateId } = params;
	useModalTitle(formatMessage(messages.quoteCreate));

	const [unsavedQuoteId] = useState(randomUUID);
	useNewAccountViewPageTracking({ name: VIEWED_QUOTE_CREATE });
	// biome-ignore lint/correctness/useExhaustiveDependencies: once
	useEffect(
		() =>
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
		[],
	);

	const { account } = useAccountContext();
	const { user } = useUserContext();
	const { can } = useAuthorize();
	const customFields = useCustomFieldConfigurationsQuery(CustomFieldAppliesTo.ALL_QUOTES);
	const {
		isPrefilling,
		loading: isCounting,
		...menu
	} = usePrefillAndSend(Boolean(clientId || propertyId || requestId || templateId));
	const { client, property, sourceRecords } = useClientAndProperty(params);
	// The request may have changed since its screen loaded it.
	const request = useRequestQuery(requestId, "cache-and-network", true);
	const template = useQuoteTemplate(templateId);
	// Only users who may choose payment methods see or send them.
	const paymentOptions = useDefaultPaymentOptionsQuery(!account.allowPaymentToggling);
	const settings = useBriskoPaymentsSettings();
	const reviews = usePreloadedReviews();

	const payments = paymentOptions.data?.briskoPaymentsSettings;
	const requested = request.data?.request;
	const copied = copyLineItems(template.quoteTemplate?.lineItems);
	const {
		initialValues: initialQuote,
		problem,
		dependencies,
	} = useFormStart({
		sourceRecords: [
			...sourceRecords,
			{ ...request, isNeeded: Boolean(requestId), record: requested },
			{ ...template, isNeeded: Boolean(templateId), record: template.quoteTemplate },
		],
		defaults: { customFields, paymentMethodOnFile: settings, paymentOptions, reviews },
		isBusy: isCounting,
		getInitialValues: () =>
			createInitialQuote({
				account,
				customFieldConfigurations: customFields.data?.customFieldConfigurations.nodes ?? [],
				client: client && {
					id: client.id,
					name: client.name,
					secondaryName: client.secondaryName,
					isCompany: client.isCompany,
					isLead: client.isLead,
					clientProperties: client.clientProperties,
				},
				property,
				salespersonId: can("viewSalespersonAttribution") ? user.id : undefined,
				requestId,
				title: requested?.title ?? undefined,
				quoteTemplateId: templateId,
				template: template.quoteTemplate,
				lineItems: [...copyLineItems(requested?.allLineItems?.nodes), ...copied],
				unsavedQuoteId,
				reviewsSection: reviews.preloadedReviews,
				allowPortelloCreditCardPayments: payments?.quoteAllowPortelloCreditCardPayments,
				allowPortelloAchPayments: payments?.quoteAllowPortelloAchPayments,
				mandatoryPaymentMethodOnFile: settings.data?.mandatoryPaymentMethodOnFile?.enabled,
			}),
	});

	const fetchRequest = useFreshRequest(requestId ?? "", true);
	const fetchLines = async () => {
		const newest = await fetchRequest();
		return newest ? [...copyLineItems(newest.allLineItems?.nodes), ...copied] : undefined;
	};
	if (!initialQuote) return <LoadAndError {...problem} />;
	return (
		<FormDependencies value={dependencies}>
			<QuoteCreate
				initialQuote={initialQuote}
				begun={params.begun}
				fetchLines={requestId ? fetchLines : undefined}
				draftId={
					isPrefilling
						? undefined
						: [clientId, propertyId, templateId, requestId].map((id) => id ?? "")
				}
				creationOptionsMenuProps={menu}
			/>
		</FormDependencies>
	);
}
