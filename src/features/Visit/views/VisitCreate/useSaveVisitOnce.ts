import { useApolloClient } from "@apollo/client/react";
import type { RefObject } from "react";
import { submitChange } from "@/graphql/submit";
import { useTimezoneAndCurrencyData } from "@/hooks/useAccountFormats";
import { attemptsInForm, useIdsBefore, useSaveOnce } from "@/hooks/useSaveOnce";
import {
	isVisitFrom,
	type NewVisit,
	readVisitsOfJob,
	useVisitCreate,
} from "@/hooks/useVisitCreate";
import { LocalCacheKeys, useLocalCache, writeDraftNow } from "@/providers/LocalCache";
import type { FormHandle } from "@/tessaline";
import { VISIT_EDIT } from "../../hooks";
import { VISIT_EDIT_ASSIGNED_USERS } from "../VisitEditAssignedTeam/useVisitEditAssignedUsers";
import { VISIT_EDIT_SCHEDULE } from "../VisitEditSchedule/useVisitEditSchedule";
import { useSentDraft } from "./useSentDraft";
import { buildVisit, type VisitCreateValues } from "./VisitCreate";

type VisitForm = RefObject<FormHandle<VisitCreateValues> | null>;

/** Adds the visit to its job once, however often the answer gets lost, and also when the app ended meanwhile. */
export function useSaveVisitOnce(jobId: string, form: VisitForm) {
	const apollo = useApolloClient();
	const { timeZone } = useTimezoneAndCurrencyData();
	const { handleCreate } = useVisitCreate();
	const draft = useLocalCache(LocalCacheKeys.VISIT_CREATE, { id: jobId });
	const readDraft = () => draft.applyFromLocalCache() as VisitCreateValues | undefined;

	const findNew = async (visit: NewVisit, before: readonly string[] = []) =>
		(await readVisitsOfJob(apollo, jobId)).find(
			(one) => !before.includes(one.id) && isVisitFrom(visit, one),
		);
	const isLooking = useSentDraft({
		draft,
		read() {
			const { sentVisits = [], ...values } = readDraft() ?? {};
			return { visit: buildVisit(values, timeZone), sentVisits };
		},
		findSaved: (visit) => findNew(visit, readDraft()?.sentVisits?.at(-1)?.before),
	});
	const idsBefore = useIdsBefore(async () =>
		(await readVisitsOfJob(apollo, jobId)).map(({ id }) => id),
	);

	const change = async (id: string, { title, instructions, schedule }: NewVisit) => {
		// Between two of these steps it is neither as it was nor as it will be: from now on only this helps.
		form.current?.setValue("createdVisitId", id);
		writeDraftNow();
		const { startAt, endAt, teamMemberIdsToAssign } = schedule ?? {};
		await submitChange(id, (sent) => apollo.mutate({ mutation: VISIT_EDIT, ...sent }), {
			visitId: id,
			attributes: { title, instructions },
		});
		await submitChange(id, (sent) => apollo.mutate({ mutation: VISIT_EDIT_SCHEDULE, ...sent }), {
			id,
			input: { startAt, endAt },
		});
		await submitChange(
			id,
			(sent) => apollo.mutate({ mutation: VISIT_EDIT_ASSIGNED_USERS, ...sent }),
			{ visitId: id, input: { assignedUserIds: teamMemberIdsToAssign ?? [] } },
		);
		return { id };
	};
	const saveOnce = useSaveOnce<NewVisit, { id: string } | undefined>(
		{
			save: async (visit) => (await handleCreate(jobId, [visit])).data?.createdVisits?.[0],
			listBefore: idsBefore,
			findSaved: (visit, _, before) => findNew(visit, before),
			saveChanges: async (saved, visit) => saved && change(saved.id, visit),
		},
		attemptsInForm(form, "sentVisits"),
	);
	return {
		isLooking,
		saveVisit(visit: NewVisit) {
			const id = form.current?.getValues("createdVisitId");
			return id ? change(id, visit) : saveOnce(visit);
		},
	};
}
