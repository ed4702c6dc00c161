/*
 * Runs the business figure queries and shapes their results for the cards. Each exported hook
 * converts a phone-side date range to the account's time zone, hands it to `useKPIQuery` as the
 * query's filter, and puts zeros or an empty list where data is absent. Callers can therefore
 * render at once, but need `loading` and `error` to tell a real zero from a missing answer.
 */
import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { type DateRange, useAccountDateRange } from "../utils/dateRanges";
import {
	CLIENT_INSIGHTS_QUERY,
	INVOICES_KPI_QUERY,
	JOB_KPIS_QUERY,
	QUOTE_CONVERSION_QUERY,
} from "./documents";

/** Cached figures stay while they are refetched, and when that fails. */
function useKPIQuery<Data, Variables extends OperationVariables>(
	query: TypedDocumentNode<Data, Variables>,
	variables: NoInfer<Variables>,
) {
	// The first request shows cached figures and asks the network as well; afterwards
	// `cache-first` keeps later cache updates from causing further requests.
	const { data, loading, error, refetch } = useQuery<Data, OperationVariables>(query, {
		variables,
		fetchPolicy: "cache-and-network",
		nextFetchPolicy: "cache-first",
	});
	// `loading` and `error` come through only while there is no data at all, which is what keeps
	// old figures visible during a refetch.
	return {
		data: data as Data | undefined,
		loading: !data && loading,
		error: data ? undefined : error,
		refetch,
	};
}

const emptyTotals = { revenueTotal: 0, visitsCount: 0 };
const emptyCount = { count: 0, previousCount: 0 };

export function useJobsKPIQuery({
	dateRange,
	includePreviousPeriod = false,
}: {
	dateRange: DateRange;
	includePreviousPeriod?: boolean;
}) {
	const { data, ...queryState } = useKPIQuery(JOB_KPIS_QUERY, {
		filter: { dateRange: useAccountDateRange(dateRange) },
		includePrevious: includePreviousPeriod,
	});
	// When `includePreviousPeriod` is false, `previous` isn't requested and becomes zeros, which
	// say nothing about the earlier period.
	const { current, previous } = data?.jobKpis ?? {};
	return {
		...queryState,
		jobKpis: { current: current ?? emptyTotals, previous: previous ?? emptyTotals },
	};
}

export function useClientInsightsQuery({ dateRange }: { dateRange: DateRange }) {
	const { data, ...queryState } = useKPIQuery(CLIENT_INSIGHTS_QUERY, {
		filter: { dateRange: useAccountDateRange(dateRange) },
	});
	const { newActive, newLeads } = data?.viewWebClientInsights ?? {};
	return {
		...queryState,
		clientInsights: { newActive: newActive ?? emptyCount, newLeads: newLeads ?? emptyCount },
	};
}

export function useQuoteConversionQuery({ dateRange }: { dateRange: DateRange }) {
	const { data, ...queryState } = useKPIQuery(QUOTE_CONVERSION_QUERY, {
		filter: { sentOrConvertedWithin: useAccountDateRange(dateRange) },
	});
	return { ...queryState, quoteConversionData: data?.viewWebQuoteConversionInsights ?? [] };
}

export function useInvoicesKPIQuery({ dateRange }: { dateRange: DateRange }) {
	const { data, ...queryState } = useKPIQuery(INVOICES_KPI_QUERY, {
		filter: { createdAt: useAccountDateRange(dateRange) },
	});
	return { ...queryState, invoicesData: data?.invoiceIssuedKpis ?? [] };
}
