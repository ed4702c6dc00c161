import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { TZDate } from "@date-fns/tz";
import { format } from "date-fns/format";
import type { RefObject } from "react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { useTimezoneAndCurrencyData } from "@/hooks/useAccountFormats";
import { attemptsInForm, useIdsBefore, useSaveOnce } from "@/hooks/useSaveOnce";
import { type NewVisit, useVisitCreate } from "@/hooks/useVisitCreate";
import { LocalCacheKeys, useLocalCache, writeDraftNow } from "@/providers/LocalCache";
import type { FormHandle } from "@/tessaline";
import { VISIT_EDIT } from "../../hooks";
import { VISIT_EDIT_ASSIGNED_USERS } from "../VisitEditAssignedTeam/useVisitEditAssignedUsers";
import { VISIT_EDIT_SCHEDULE } from "../VisitEditSchedule/useVisitEditSchedule";
import { VISITS_TO_COMPARE } from "./documents";
import type { VisitsOfJobToCompareQuery } from "./documents.generated";
import { useSentDraft } from "./useSentDraft";
import { buildVisit, type VisitCreateValues } from "./VisitCreate";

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

type VisitForm = RefObject<FormHandle<VisitCreateValues> | null>;

/** Adds the visit to its job once, however often the answer gets lost, and also when the app ended meanwhile. */
export function useSaveVisitOnce(jobId: string, form: VisitForm) {
	const apollo = useApolloClient();
	const { timeZone } = useTimezoneAndCurrencyData();
	const { handleCreate } = useVisitCreate();
	const draft = useLocalCache(LocalCacheKeys.VISIT_CREATE, { id: jobId });
	const readDraft = () => draft.applyFromLocalCache() as VisitCreateValues | undefined;

	const findNew = async (visit: NewVisit, idsBefore: readonly string[]) =>
		(await readVisits(apollo, jobId)).find(
			(one) => !idsBefore.includes(one.id) && isVisitFrom(visit, one),
		);
	const isLooking = useSentDraft({
		draft,
		read() {
			const { sentVisits = [], ...values } = readDraft() ?? {};
			return { visit: buildVisit(values, timeZone), sentVisits };
		},
		findSaved: (visit) => findNew(visit, readDraft()?.idsBefore ?? []),
	});
	const idsBefore = useIdsBefore(
		async () => readDraft()?.idsBefore ?? (await readVisits(apollo, jobId)).map(({ id }) => id),
		!isLooking,
	);

	const change = async (id: string, { title, instructions, schedule }: NewVisit) => {
		// Between two of these steps it is neither as it was nor as it will be: from now on only this helps.
		form.current?.setValue("createdVisitId", id);
		writeDraftNow();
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
		return { id };
	};
	const saveOnce = useSaveOnce<NewVisit, { id: string } | undefined>(
		{
			save: async (visit) => (await handleCreate(jobId, [visit])).data?.createdVisits?.[0],
			findSaved: async (visit) => findNew(visit, await idsBefore()),
			saveChanges: async (saved, visit) => saved && change(saved.id, visit),
		},
		attemptsInForm(form, "sentVisits"),
	);
	return {
		isLooking,
		async saveVisit(visit: NewVisit) {
			const id = form.current?.getValues("createdVisitId");
			if (id) return change(id, visit);
			// Nothing is sent before the draft knows which visits are older.
			form.current?.setValue("idsBefore", await idsBefore());
			return saveOnce(visit);
		},
	};
}
