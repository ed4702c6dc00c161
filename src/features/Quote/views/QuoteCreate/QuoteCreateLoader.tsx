import { useQuery } from "@apollo/client/react";
import { useEffect, useMemo, useState } from "react";
import { useIntl } from "react-intl";
import { FormQuestions, questionOf } from "@/components/Form";
import { LoadAndError } from "@/components/LoadAndError";
import { useModalTitle } from "@/components/NavigationHeader";
import { useFreshRequest, useRequestQuery } from "@/features/Request";
import { CustomFieldAppliesTo } from "@/graphql/enums";
import { useBriskoPaymentsSettings } from "@/hooks/useBriskoPaymentsSettings";
import { useClientQuery } from "@/hooks/useClientQuery";
import { useCustomFieldConfigurationsQuery } from "@/hooks/useCustomFieldConfigurationsQuery";
import { useDefaultPaymentOptionsQuery } from "@/hooks/useDefaultPaymentOptionsQuery";
import { useNewAccountViewPageTracking } from "@/hooks/useNewAccountViewPageTracking";
import { PROPERTY_QUERY_BY_ID } from "@/modules/SelectClientAndProperty";
import { type ParamsOf, useParams } from "@/navigation/routes";
import { randomUUID } from "@/platform/uuid";
import { useAccountContext } from "@/providers/Account";
import { useAuthorize } from "@/providers/Authorization";
import { useUserContext } from "@/providers/User";
import { recordEvent, VIEWED_PAGE, VIEWED_QUOTE_CREATE } from "@/utils/analytics";
import { type ReviewsSectionContent, useReviews } from "../../QuoteLayoutSections";
import { useSectionsTreatment } from "./components/Sections";
import { copyLines, createInitialQuote, type QuoteCreateFormState } from "./formState";
import { messages } from "./messages";
import { QuoteCreate } from "./QuoteCreate";
import { usePrefillAndSend } from "./usePrefillAndSend";
import { useQuoteTemplate } from "./useQuoteTemplate";

type Params = NonNullable<ParamsOf<"QuoteCreate">>;

/** The best reviews, which a new quote shows by default. */
function usePreloadedReviews() {
	const isShown = useSectionsTreatment() === "wip";
	// Without the section, the form doesn't wait for the reviews, and their errors don't matter.
	const { reviews, reviewsLoading, reviewsError, isKnown, refetch } = useReviews(!isShown);
	const praise = reviews.filter(({ comment, rating }) => comment && (rating ?? 0) > 3).slice(0, 3);
	const preloadedReviews: ReviewsSectionContent = { reviews: praise };
	return {
		preloadedReviews,
		data: !isShown || isKnown || undefined,
		loading: reviewsLoading,
		error: reviewsError,
		refetch,
	};
}

/** The client and the property, if the opening screen has passed them. */
function useClientAndProperty({ clientId, propertyId }: Params) {
	const clientQuery = useClientQuery(clientId);
	const client = clientQuery.data?.client ?? undefined;
	// A client is returned with the first properties only.
	const listed = client?.clientProperties.nodes.find(({ id }) => id === propertyId);
	const propertyQuery = useQuery(PROPERTY_QUERY_BY_ID, {
		variables: { propertyId: propertyId ?? "" },
		skip: !propertyId || !client || Boolean(listed),
	});
	const fetched = propertyQuery.data?.property;
	const { error, refetch } = propertyQuery.error ? propertyQuery : clientQuery;
	const property = listed ?? (fetched?.client.id === clientId ? fetched : undefined);
	return {
		client: client && {
			id: client.id,
			name: client.name,
			secondaryName: client.secondaryName,
			isCompany: client.isCompany,
			isLead: client.isLead,
			clientProperties: client.clientProperties,
		},
		property: property ?? undefined,
		error,
		refetch: () => refetch(),
		isPending: Boolean(clientId && !client) || propertyQuery.loading,
	};
}

/** Opens the form once its initial data has loaded. Later refetches don't reopen it. */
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
	const clientAndProperty = useClientAndProperty(params);
	// The request may have changed since its screen loaded it.
	const request = useRequestQuery(requestId, "cache-and-network", true);
	const template = useQuoteTemplate(templateId);
	// Only users who may choose payment methods see or send them.
	const paymentOptions = useDefaultPaymentOptionsQuery(!account.allowPaymentToggling);
	const settings = useBriskoPaymentsSettings();
	const reviews = usePreloadedReviews();

	/** The form opens without these, e.g. offline. They are filled in once loaded. */
	const defaults = [customFields, paymentOptions, reviews];
	const givenSources = [clientAndProperty, request, template];
	const sources = [...givenSources, ...defaults];
	const failed = sources.find(({ error }) => error);
	const isStuck = givenSources.some(({ error }) => error);
	// Each query reports its own errors.
	const retry = () =>
		Promise.allSettled(sources.filter(({ error }) => error).map(({ refetch }) => refetch()));

	const payments = paymentOptions.data?.briskoPaymentsSettings;
	const { preloadedReviews: reviewsSection } = reviews;
	const customFieldConfigurations = customFields.data?.customFieldConfigurations.nodes;
	const requestLineItems = request.data?.request?.allLineItems?.nodes;
	const isPending =
		(customFields.loading && !customFields.data) ||
		clientAndProperty.isPending ||
		Boolean(requestId && !requestLineItems) ||
		isCounting ||
		(paymentOptions.loading && !payments) ||
		template.loading ||
		(reviews.loading && !reviewsSection.reviews.length);
	const paymentDefaults = payments && {
		allowPortelloCreditCardPayments: payments.quoteAllowPortelloCreditCardPayments,
		allowPortelloAchPayments: payments.quoteAllowPortelloAchPayments,
	};
	const [initialQuote, setInitialQuote] = useState<QuoteCreateFormState>();
	if (!initialQuote && !isPending && !isStuck)
		setInitialQuote(
			createInitialQuote({
				account,
				customFieldConfigurations: customFieldConfigurations ?? [],
				client: clientAndProperty.client,
				property: clientAndProperty.property,
				salespersonId: can("viewSalespersonAttribution") ? user.id : undefined,
				requestId,
				quoteTemplateId: templateId,
				template: template.quoteTemplate ?? undefined,
				unsavedQuoteId,
				reviewsSection,
				...paymentDefaults,
			}),
		);

	// Fills in reviews that load after the form was opened, unless the user has chosen some.
	if (initialQuote && !initialQuote.reviewsSection.reviews.length && reviewsSection.reviews.length)
		setInitialQuote({ ...initialQuote, reviewsSection });

	const ownLines = initialQuote?.lineItems;
	const lineItems = useMemo(
		() => [...copyLines(requestLineItems), ...(ownLines ?? [])],
		[requestLineItems, ownLines],
	);
	const fetchRequest = useFreshRequest(requestId ?? "", true);
	const fetchLines = async () => {
		const newest = await fetchRequest();
		return newest ? [...copyLines(newest.allLineItems?.nodes), ...(ownLines ?? [])] : undefined;
	};
	if (!initialQuote)
		return <LoadAndError loading={!isStuck} error={failed?.error} onRetry={failed && retry} />;
	return (
		<FormQuestions
			value={[
				questionOf("customFields", customFields),
				questionOf("paymentMethodOnFile", settings),
				questionOf("reviews", reviews),
				...(account.allowPaymentToggling ? [questionOf("paymentOptions", paymentOptions)] : []),
			]}
		>
			<QuoteCreate
				initialQuote={{ ...initialQuote, lineItems }}
				begun={params.begun}
				fetchLines={requestId ? fetchLines : undefined}
				paymentDefaults={paymentDefaults}
				customFieldConfigurations={customFieldConfigurations}
				draftId={
					isPrefilling
						? undefined
						: [clientId, propertyId, templateId, requestId].map((id) => id ?? "")
				}
				creationOptionsMenuProps={menu}
				mandatoryPaymentMethodOnFile={settings.data?.mandatoryPaymentMethodOnFile?.enabled}
			/>
		</FormQuestions>
	);
}
