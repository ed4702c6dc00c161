import { useApolloClient } from "@apollo/client/react";
import { TZDate } from "@date-fns/tz";
import { format } from "date-fns/format";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { useSaveOnce } from "@/hooks/useSaveOnce";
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

/**
 * Adds the visit to its job once, however often the answer gets lost. `knownIds` are those without a day
 * that the job had before: they may look the same.
 */
export function useSaveVisitOnce(jobId: string, knownIds: readonly string[] = []) {
	const apollo = useApolloClient();
	const { handleCreate } = useVisitCreate();
	return useSaveOnce<NewVisit, { id: string } | undefined>({
		save: async (visit) => (await handleCreate(jobId, [visit])).data?.createdVisits?.[0],
		async findSaved(visit) {
			const pageAfter = async (cursor: string | null) => {
				const asked = { query: VISITS_TO_COMPARE, variables: { jobId, cursor } };
				const { data } = await apollo.query({ ...asked, fetchPolicy: "no-cache" });
				return data?.job?.visits;
			};
			let page = await pageAfter(null);
			for (;;) {
				const found = page?.nodes.find(
					(one) => !knownIds.includes(one.id) && isVisitFrom(visit, one),
				);
				if (found || !page?.pageInfo.hasNextPage) return found;
				page = await pageAfter(page.pageInfo.endCursor);
			}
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
