import { type ApolloClient, gql } from "@apollo/client";
import { TZDate } from "@date-fns/tz";
import { format } from "date-fns/format";
import { readToEnd } from "@/graphql/submit";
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
	readToEnd(async (cursor) => {
		const options = { query: VISITS_TO_COMPARE, variables: { jobId, cursor } };
		const { data } = await apollo.query({ ...options, fetchPolicy: "no-cache" });
		return data?.job?.visits ?? { nodes: [], pageInfo: { hasNextPage: false } };
	});

type Point = NonNullable<NonNullable<NewVisit["schedule"]>["startAt"]>;

/** An instant in the time zone in which the visit was planned. */
const onClock = (instant: string, { timezone }: Point, pattern: string) =>
	format(new TZDate(instant, timezone ?? undefined), pattern);

/** Whether a visit is on the chosen day. Without a day, only a visit without a date matches. */
export function isOnDayOf({ schedule }: NewVisit, { startAt }: StoredVisit): boolean {
	const start = schedule?.startAt;
	if (!start || !startAt) return !start && !startAt;
	return onClock(startAt, start, "yyyy-MM-dd") === start.date;
}

/** Whether a visit has the planned day, hours and team. */
export function isPlannedAs(planned: NewVisit, visit: StoredVisit): boolean {
	const { startAt: start, endAt: end, teamMemberIdsToAssign: team } = planned.schedule ?? {};
	const assigned = visit.assignedUsers.nodes.map(({ id }) => id);
	const isSameTeam =
		(team ?? []).length === assigned.length && (team ?? []).every((id) => assigned.includes(id));
	if (!isSameTeam || !isOnDayOf(planned, visit)) return false;
	if (!start || !visit.startAt) return true;
	if (!start.time || visit.allDay) return !start.time && visit.allDay;
	if (onClock(visit.startAt, start, "HH:mm") !== start.time) return false;
	return !end?.time || !visit.endAt || onClock(visit.endAt, start, "HH:mm") === end.time;
}

/** Whether the service created this visit from the sent one. */
export const isVisitFrom = (sent: NewVisit, visit: StoredVisit): boolean =>
	isPlannedAs(sent, visit) &&
	(sent.title?.trim() ? visit.title === sent.title.trim() : visit.isDefaultTitle);
