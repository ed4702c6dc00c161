import { useMemo } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { BriskoAIButton, NavigationHeader } from "@/components/NavigationHeader";
import { VisitCreateOriginEnum } from "@/graphql/enums";
import { useRecordScreen } from "@/hooks/useRecordScreen";
import { open, type ParamsOf, useParams, VISIT_CREATE_ROUTE } from "@/navigation/routes";
import { IconButton } from "@/tessaline";
import { useJobPermissions, useJobQuery } from "../../hooks";
import { sortJobVisits } from "../../utils/sortJobVisits";
import { messages } from "./messages";
import { useJobViewAllVisitsQuery } from "./useJobViewAllVisitsQuery";
import { VisitListView } from "./VisitListView";

/** All visits of a job, with a button to add one. */
export function VisitListViewLoader() {
	const { formatMessage } = useIntl();
	const { jobId = "" }: Partial<ParamsOf<"JobViewVisitList">> = useParams("JobViewVisitList");
	const { canCreateVisits } = useJobPermissions();
	const query = useJobViewAllVisitsQuery(jobId);
	// The first six visits of each group are cached with the job.
	const cachedJob = useJobQuery(jobId, "cache-only").data?.job;
	const { record, isLoading, problem } = useRecordScreen({
		id: jobId,
		record: query.data?.job ?? cachedJob,
		...query,
	});
	const visits = useMemo(
		() =>
			sortJobVisits({
				late: record?.lateVisits?.nodes,
				today: record?.todayVisits?.nodes,
				unscheduled: record?.unscheduledVisits?.nodes,
				upcoming: record?.upcomingVisits?.nodes,
				complete: record?.completeVisits?.nodes,
			}),
		[record],
	);
	return (
		<>
			<NavigationHeader
				title={formatMessage(messages.title)}
				action={
					<View style={{ flexDirection: "row" }}>
						{canCreateVisits ? (
							<IconButton
								name="plus2"
								color="heading"
								accessibilityLabel={formatMessage(messages.addA11yLabel)}
								onPress={() =>
									open(VISIT_CREATE_ROUTE, { jobId, origin: VisitCreateOriginEnum.VISIT_LIST })
								}
							/>
						) : null}
						<BriskoAIButton />
					</View>
				}
			/>
			<VisitListView
				loading={isLoading}
				isPartial={!query.data?.job && visits.length >= 6}
				problem={problem}
				visits={visits}
			/>
		</>
	);
}
