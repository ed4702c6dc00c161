import { useIntl } from "react-intl";
import { ErrorBanner } from "@/components/LoadAndError";
import { useModalTitle } from "@/components/NavigationHeader";
import { open, QUOTE_CREATE_ROUTE, useParams } from "@/navigation/routes";
import { messages } from "./messages";
import { QuoteTemplateList } from "./QuoteTemplateList";
import { QuoteTemplateListErrorFallback } from "./QuoteTemplateListErrorFallback";
import { useQuoteTemplates } from "./useQuoteTemplates";

/** The first screen of a new quote if the business has templates. */
export function QuoteTemplateListLoader() {
	const { formatMessage } = useIntl();
	useModalTitle(formatMessage(messages.createNewQuoteTitle));
	const routeParams = useParams("QuoteTemplateList");
	const { templates, hasLoaded, loading, error, refetch } = useQuoteTemplates(routeParams);
	const hasFailed = Boolean(error) && !hasLoaded;
	return (
		<>
			<ErrorBanner error={error} onRetry={refetch} />
			{hasFailed ? (
				<QuoteTemplateListErrorFallback
					onRetry={() => open(QUOTE_CREATE_ROUTE, { ...routeParams })}
				/>
			) : (
				<QuoteTemplateList
					loading={loading && !hasLoaded}
					templates={templates}
					routeParams={routeParams}
				/>
			)}
		</>
	);
}
