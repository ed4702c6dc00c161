import { type ApolloClient, gql } from "@apollo/client";
import { TZDate } from "@date-fns/tz";
import { format } from "date-fns/format";
import { fetchAllPages } from "@/graphql/submit";
import type { NewVisit } from "./useVisitCreate";
import type {
	VisitsOfJobToCompareDocument,
	VisitsOfJobToCompareQuery,
} from "./visitsOfJob.generated";

/** The fields that distinguish a job's visits. */
const VISITS_TO_COMPARE: VisitsOfJobToCompareDocument = gql`
	query VisitsOfJobToCompare($jobId: EncodedId!, $cursor: String) {
		job(id: $jobId) {
			id
			visits(first: 100, after: $cursor) {
				nodes {
					id
					title
					isDefaultTitle
					startAt
					endAt
					allDay
					assignedUsers {
						nodes {
							id
						}
					}
				}
				pageInfo {
					hasNextPage
					endCursor
				}
			}
		}
	}
`;

export type StoredVisit = NonNullable<VisitsOfJobToCompareQuery["job"]>["visits"]["nodes"][number];

/** All visits of the job, read from the service. */
export const readVisitsOfJob = (apollo: ApolloClient, jobId: string): Promise<StoredVisit[]> =>
	fetchAllPages(async (cursor) => {
		const { data } = await apollo.query({
			query: VISITS_TO_COMPARE,
			variables: { jobId, cursor },
			fetchPolicy: "no-cache",
		});
		return data?.job?.visits ?? { nodes: [], pageInfo: { hasNextPage: false } };
	});

type PlannedTime = NonNullable<NonNullable<NewVisit["schedule"]>["startAt"]>;

/** Formats an instant in the time zone in which the visit was planned. */
const formatInZoneOf = ({ timezone }: PlannedTime, instant: string, pattern: string) =>
	format(new TZDate(instant, timezone ?? undefined), pattern);

/** Whether a visit is on the chosen day. Without a day, only a visit without a date matches. */
export function isOnDayOf({ schedule }: NewVisit, { startAt }: StoredVisit): boolean {
	const plannedStart = schedule?.startAt;
	if (!plannedStart || !startAt) return !plannedStart && !startAt;
	return formatInZoneOf(plannedStart, startAt, "yyyy-MM-dd") === plannedStart.date;
}

function hasTeamOf({ schedule }: NewVisit, { assignedUsers }: StoredVisit): boolean {
	const plannedIds = schedule?.teamMemberIdsToAssign ?? [];
	const assignedIds = assignedUsers.nodes.map(({ id }) => id);
	return (
		plannedIds.length === assignedIds.length && plannedIds.every((id) => assignedIds.includes(id))
	);
}

function hasHoursOf({ schedule }: NewVisit, { startAt, endAt, allDay }: StoredVisit): boolean {
	const plannedStart = schedule?.startAt;
	if (!plannedStart || !startAt) return true;
	const isPlannedAllDay = !plannedStart.time;
	if (isPlannedAllDay !== allDay) return false;
	if (isPlannedAllDay) return true;
	if (formatInZoneOf(plannedStart, startAt, "HH:mm") !== plannedStart.time) return false;
	const plannedEndTime = schedule?.endAt?.time;
	if (!plannedEndTime || !endAt) return true;
	return formatInZoneOf(plannedStart, endAt, "HH:mm") === plannedEndTime;
}

/** Whether a visit has the planned day, hours and team. */
export const isPlannedAs = (planned: NewVisit, visit: StoredVisit): boolean =>
	hasTeamOf(planned, visit) && isOnDayOf(planned, visit) && hasHoursOf(planned, visit);

/** Whether the service created this visit from the sent one. */
export function isVisitFrom(sent: NewVisit, visit: StoredVisit): boolean {
	if (!isPlannedAs(sent, visit)) return false;
	const sentTitle = sent.title?.trim();
	return sentTitle ? visit.title === sentTitle : visit.isDefaultTitle;
}
