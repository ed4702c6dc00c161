import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { getDateRangeNDaysFromDay, useAccountDateRange } from "@/features/BusinessHealth";
import { AiReceptionistSessionStatusType } from "@/graphql/enums";
import { useToday } from "@/providers/Account";
import { useHomeRefetch } from "../../context";
import type { ReceptionistSessionsCountDocument } from "./useReceptionistSessionsCount.generated";

export const RECEPTIONIST_SESSIONS_COUNT_QUERY: ReceptionistSessionsCountDocument = gql`
	query ReceptionistSessionsCount(
		$createdAt: Iso8601DateTimeRangeInput
		$status: AiReceptionistSessionStatusType
	) {
		totalInRange: aiReceptionistUsageAndActivityReport(filter: { createdAt: $createdAt }) {
			totalCount
		}
		needsAction: aiReceptionistUsageAndActivityReport(filter: { status: $status }) {
			totalCount
		}
	}
`;

/**
 * Today's conversations, and all that need action: nobody has called back those of last night either. From the cache
 * and then from the service. Undefined without a response.
 */
export function useReceptionistSessionsCount() {
	const today = useToday();
	const todaysRange = useAccountDateRange(
		getDateRangeNDaysFromDay({ numDays: 0, fromDate: today }),
	);
	const { data, loading, error, refetch } = useQuery(RECEPTIONIST_SESSIONS_COUNT_QUERY, {
		variables: {
			createdAt: todaysRange,
			status: AiReceptionistSessionStatusType.NEEDS_ACTION,
		},
		fetchPolicy: "cache-and-network",
		nextFetchPolicy: "cache-first",
	});
	useHomeRefetch(refetch);
	const counts = data && {
		todayCount: data.totalInRange.totalCount,
		needsActionCount: data.needsAction.totalCount,
	};
	return { counts, loading: loading && !data, error };
}
