import { useIntl } from "react-intl";
import { View } from "react-native";
import { BriskoAIButton, NavigationHeader } from "@/components/NavigationHeader";
import { VisitCreateOriginEnum } from "@/graphql/enums";
import { useRecordScreen } from "@/hooks/useRecordScreen";
import { open, type ParamsOf, useParams, VISIT_CREATE_ROUTE } from "@/navigation/routes";
import { IconButton } from "@/tessaline";
import { useJobPermissions, useJobQuery } from "../../hooks";
import { useSortedJobVisits } from "../../hooks/useSortedJobVisits";
import { messages } from "./messages";
import { useJobViewAllVisitsQuery } from "./useJobViewAllVisitsQuery";
import { VisitListView } from "./VisitListView";

/** The job's own query requests this many visits of each group, such as the late ones. */
const CACHED_VISITS_PER_GROUP = 6;

/** All visits of a job, with a button to add one. */
export function VisitListViewLoader() {
	const { formatMessage } = useIntl();
	const { jobId = "" }: Partial<ParamsOf<"JobViewVisitList">> = useParams("JobViewVisitList");
	const { canCreateVisits } = useJobPermissions();
	const query = useJobViewAllVisitsQuery(jobId);
	// The first visits of each group are cached with the job.
	const cachedQuery = useJobQuery(jobId, "cache-only");
	const { record, isLoading, problem } = useRecordScreen({
		id: jobId,
		record: query.data?.job ?? cachedQuery.data?.job,
		...query,
	});
	const visits = useSortedJobVisits(record);
	const areAllVisitsLoaded = Boolean(query.data?.job) || visits.length < CACHED_VISITS_PER_GROUP;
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
				isPartial={!areAllVisitsLoaded}
				problem={problem}
				visits={visits}
			/>
		</>
	);
}
