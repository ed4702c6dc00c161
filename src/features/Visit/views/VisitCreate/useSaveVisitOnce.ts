import { useApolloClient } from "@apollo/client/react";
import type { RefObject } from "react";
import { submitChange } from "@/graphql/submit";
import { type Saving, useCreateOnce, useExistingIds, useFormAttempts } from "@/hooks/useSaveOnce";
import {
	isVisitFrom,
	type NewVisit,
	readVisitsOfJob,
	useVisitCreate,
} from "@/hooks/useVisitCreate";
import { LocalCacheKeys, writeDraftNow } from "@/providers/LocalCache";
import type { FormHandle } from "@/tessaline";
import { VISIT_EDIT } from "../../hooks";
import { VISIT_EDIT_ASSIGNED_USERS } from "../VisitEditAssignedTeam/useVisitEditAssignedUsers";
import { VISIT_EDIT_SCHEDULE } from "../VisitEditSchedule/useVisitEditSchedule";
import type { VisitCreateValues } from "./VisitCreate";

/** Adds the visit to its job once, even if responses are lost or the app ends before them. */
export function useSaveVisitOnce(
	jobId: string,
	formRef: RefObject<FormHandle<VisitCreateValues> | null>,
) {
	const client = useApolloClient();
	const { handleCreate } = useVisitCreate();
	const attempts = useFormAttempts(LocalCacheKeys.VISIT_CREATE, jobId);
	const listExistingIds = useExistingIds(async () => {
		const visits = await readVisitsOfJob(client, jobId);
		return visits.map(({ id }) => id);
	});

	async function editVisit(visitId: string, { title, instructions, schedule }: NewVisit) {
		// Between these steps the visit matches neither the old nor the new input, so a retry can find it only by this id.
		formRef.current?.setValue("createdVisitId", visitId);
		writeDraftNow();
		const { startAt, endAt, teamMemberIdsToAssign } = schedule ?? {};
		await submitChange(visitId, (options) => client.mutate({ mutation: VISIT_EDIT, ...options }), {
			visitId,
			attributes: { title, instructions },
		});
		await submitChange(
			visitId,
			(options) => client.mutate({ mutation: VISIT_EDIT_SCHEDULE, ...options }),
			{ id: visitId, input: { startAt, endAt } },
		);
		await submitChange(
			visitId,
			(options) => client.mutate({ mutation: VISIT_EDIT_ASSIGNED_USERS, ...options }),
			{ visitId, input: { assignedUserIds: teamMemberIdsToAssign ?? [] } },
		);
		return { id: visitId };
	}

	const saving: Saving<NewVisit, { id: string } | undefined> = {
		async save(visit) {
			const { data } = await handleCreate(jobId, [visit]);
			return data?.createdVisits?.[0];
		},
		listExistingIds,
		async findCandidates(newVisit) {
			const visits = await readVisitsOfJob(client, jobId);
			return visits.filter((visit) => isVisitFrom(newVisit, visit));
		},
		saveChanges: async (savedVisit, changedVisit) =>
			savedVisit && editVisit(savedVisit.id, changedVisit),
	};
	const { saveOnce, isCheckingDraft } = useCreateOnce(saving, attempts, {
		nameOf: (_savedVisit, { title }) => title,
	});
	return {
		isCheckingDraft,
		async saveVisit(visit: NewVisit) {
			const createdVisitId = formRef.current?.getValues("createdVisitId");
			if (!createdVisitId) return saveOnce(visit);
			const savedVisit = await editVisit(createdVisitId, visit);
			attempts.write([], { isSaved: true });
			return savedVisit;
		},
	};
}
