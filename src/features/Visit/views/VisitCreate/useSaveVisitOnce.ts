import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { TZDate } from "@date-fns/tz";
import { format } from "date-fns/format";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { useIdsBefore, useSaveOnce } from "@/hooks/useSaveOnce";
import { type NewVisit, useVisitCreate } from "@/hooks/useVisitCreate";
import { VISIT_EDIT } from "../../hooks";
import { VISIT_EDIT_ASSIGNED_USERS } from "../VisitEditAssignedTeam/useVisitEditAssignedUsers";
import { VISIT_EDIT_SCHEDULE } from "../VisitEditSchedule/useVisitEditSchedule";
import { VISITS_TO_COMPARE } from "./documents";
import type { VisitsOfJobToCompareQuery } from "./documents.generated";

type StoredVisit = NonNullable<VisitsOfJobToCompareQuery["job"]>["visits"]["nodes"][number];

/** Whether the service has made this visit of what was sent: the same title, day, hour and team. */
export function isVisitFrom({ title, schedule }: NewVisit, visit: StoredVisit): boolean {
	const team = schedule?.teamMemberIdsToAssign ?? [];
	const assigned = visit.assignedUsers.nodes.map(({ id }) => id);
	const isSameTeam = team.length === assigned.length && team.every((id) => assigned.includes(id));
	const isSameTitle = title?.trim() ? visit.title === title.trim() : visit.isDefaultTitle;
	if (!isSameTeam || !isSameTitle) return false;

	const start = schedule?.startAt;
	if (!start || !visit.startAt) return !start && !visit.startAt;
	const clock = new TZDate(visit.startAt, start.timezone ?? undefined);
	return (
		format(clock, "yyyy-MM-dd") === start.date &&
		(start.time ? !visit.allDay && format(clock, "HH:mm") === start.time : visit.allDay)
	);
}

/** All visits of the job, as the service has them now. */
async function readVisits(apollo: ApolloClient, jobId: string): Promise<StoredVisit[]> {
	const pageAfter = async (cursor?: string | null) => {
		const asked = { query: VISITS_TO_COMPARE, variables: { jobId, cursor } };
		const { data } = await apollo.query({ ...asked, fetchPolicy: "no-cache" });
		return data?.job?.visits;
	};
	const visits: StoredVisit[] = [];
	let page = await pageAfter();
	for (;;) {
		visits.push(...(page?.nodes ?? []));
		if (!page?.pageInfo.hasNextPage) return visits;
		page = await pageAfter(page.pageInfo.endCursor);
	}
}

/** Adds the visit to its job once, however often the answer gets lost. */
export function useSaveVisitOnce(jobId: string) {
	const apollo = useApolloClient();
	const { handleCreate } = useVisitCreate();
	const idsBefore = useIdsBefore(async () => (await readVisits(apollo, jobId)).map(({ id }) => id));
	return useSaveOnce<NewVisit, { id: string } | undefined>({
		async save(visit) {
			await idsBefore();
			return (await handleCreate(jobId, [visit])).data?.createdVisits?.[0];
		},
		async findSaved(visit) {
			const known = new Set(await idsBefore());
			const visits = await readVisits(apollo, jobId);
			return visits.find((one) => !known.has(one.id) && isVisitFrom(visit, one));
		},
		async saveChanges(saved, { title, instructions, schedule }) {
			if (!saved) return saved;
			const { id } = saved;
			const { startAt, endAt, teamMemberIdsToAssign } = schedule ?? {};
			await apolloFormSubmitPromise(() =>
				apollo.mutate({
					mutation: VISIT_EDIT,
					variables: { visitId: id, attributes: { title, instructions } },
				}),
			);
			await apolloFormSubmitPromise(() =>
				apollo.mutate({
					mutation: VISIT_EDIT_SCHEDULE,
					variables: { id, input: { startAt, endAt } },
				}),
			);
			const input = { assignedUserIds: teamMemberIdsToAssign ?? [] };
			await apolloFormSubmitPromise(() =>
				apollo.mutate({
					mutation: VISIT_EDIT_ASSIGNED_USERS,
					variables: { visitId: id, input },
				}),
			);
			return saved;
		},
	});
}
