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

/** The best that clients wrote, which a new quote shows from the start. */
function usePreloadedReviews() {
	const isShown = useSectionsTreatment() === "wip";
	// A form without them neither waits for them nor fails with them.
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

/** Whom the quote is for, as far as the opener knew. */
function useClientAndProperty({ clientId, propertyId }: Params) {
	const clientQuery = useClientQuery(clientId);
	const client = clientQuery.data?.client ?? undefined;
	// A client comes with his first properties only.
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

/** Opens the form once all that it starts from is there; whatever is fetched later, it stays. */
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
	// It may have been changed since its screen fetched it.
	const request = useRequestQuery(requestId, "cache-and-network", true);
	const template = useQuoteTemplate(templateId);
	// Only who may choose among them sees or sends them.
	const paymentOptions = useDefaultPaymentOptionsQuery(!account.allowPaymentToggling);
	const settings = useBriskoPaymentsSettings();
	const reviews = usePreloadedReviews();

	/** Without a network the form opens all the same: what a quote usually has comes later, or not at all. */
	const defaults = [customFields, paymentOptions, reviews];
	const givenSources = [clientAndProperty, request, template];
	const sources = [...givenSources, ...defaults];
	const failed = sources.find(({ error }) => error);
	const isStuck = givenSources.some(({ error }) => error);
	// What fails again is told by its own query.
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

	// They come later where they couldn't be had, unless somebody has chosen by then.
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
					requestId || isPrefilling
						? undefined
						: [clientId, propertyId, templateId].map((id) => id ?? "")
				}
				creationOptionsMenuProps={menu}
				mandatoryPaymentMethodOnFile={settings.data?.mandatoryPaymentMethodOnFile?.enabled}
			/>
		</FormQuestions>
	);
}
