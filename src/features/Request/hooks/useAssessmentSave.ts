import { useApolloClient } from "@apollo/client/react";
import isEqual from "fast-deep-equal";
import { useRef } from "react";
import { type ChosenSchedule, toSchedulePoints } from "@/components/InputDateTime";
import { apolloFormSubmitPromise, fetchNewest, submitChange } from "@/graphql/submit";
import { useAccountTimeInfo } from "@/hooks/useAccountFormats";
import { useSaveOnce } from "@/hooks/useSaveOnce";
import { FormSubmitErrorType } from "@/tessaline";
import { idsOf, mergeListChanges } from "@/utils/mergeListChanges";
import { type AssessmentFormValues, toFormValues } from "../utils/assessment";
import { ASSESSMENT_CREATE, ASSESSMENT_EDIT, REQUEST_EDIT_JOB_FORMS } from "./assessmentDocuments";
import { REQUEST_QUERY } from "./documents";
import { useRequestIncludeFlags } from "./useRequestQuery";

type Forms = readonly { id: string }[];

/**
 * Changes which forms a request's assessment has, from those of `before` to the given ones; rejects with a
 * `FormSubmitError`. The list is sent as a whole, so the current one is fetched first, to keep what others have
 * changed.
 */
export function useSaveForms() {
	const apollo = useApolloClient();
	const included = useRequestIncludeFlags();
	const fetchRequest = async (requestId: string) => {
		const { data } = await apollo.query({
			query: REQUEST_QUERY,
			variables: { requestId, ...included },
			fetchPolicy: "network-only",
		});
		return data?.request;
	};
	return async (requestId: string, forms: Forms, before: Forms = []) => {
		const { assessment } = await fetchNewest(() => fetchRequest(requestId));
		const newest = idsOf(assessment?.jobForms?.nodes ?? []);
		const input = { formIds: mergeListChanges(newest, idsOf(before), idsOf(forms)) };
		return submitChange(
			requestId,
			(sent) => apollo.mutate({ mutation: REQUEST_EDIT_JOB_FORMS, ...sent }),
			{ requestId, input },
		);
	};
}

type Values = Partial<AssessmentFormValues>;

interface Edit extends Omit<Values, "assignedUsers"> {
	assignedUsers?: readonly { id: string }[];
	assessmentId: string;
}

/**
 * Edits a stored assessment; rejects with a `FormSubmitError`. Only given fields are sent: the office may have changed
 * the others.
 */
export function useAssessmentEdit() {
	const apollo = useApolloClient();
	const included = useRequestIncludeFlags();
	const { accountTimeZoneName } = useAccountTimeInfo();
	return async ({ assessmentId: id, instructions, schedule, assignedUsers }: Edit) => {
		const { startAt = null, endAt = null } = toSchedulePoints(schedule ?? {}, accountTimeZoneName);
		const changes = {
			...(instructions !== undefined && { instructions }),
			...(schedule && { startAt, endAt }),
			...(assignedUsers && { assignedUsers: idsOf(assignedUsers) }),
		};
		if (!Object.keys(changes).length) return;
		const variables = { id, ...included, ...changes };
		await submitChange(
			id,
			(sent) => apollo.mutate({ mutation: ASSESSMENT_EDIT, ...sent }),
			variables,
		);
	};
}

interface Create extends Values {
	requestId: string;
}

/** The request's assessment, as the service has stored it. */
interface Found {
	id?: string;
	/** Whether another user has created it. */
	isOther?: boolean;
}

/**
 * Creates a request's assessment, then adds the selected forms; rejects with a `FormSubmitError`. After a failure in
 * between, the next press goes on from what is stored. A colleague's assessment keeps its day and team: then it
 * rejects with `thereIsOne`.
 */
export function useAssessmentCreate(thereIsOne: string) {
	const apollo = useApolloClient();
	const included = useRequestIncludeFlags();
	const { accountTimeZoneName } = useAccountTimeInfo();
	const saveForms = useSaveForms();
	const editAssessment = useAssessmentEdit();
	const made = useRef<{ id: string; values: Values }>(undefined);
	const saveOnce = useSaveOnce<Create, Found>({
		async save({ requestId: id, instructions, schedule = {}, assignedUsers = [] }) {
			const input = {
				instructions,
				schedule: {
					...toSchedulePoints(schedule, accountTimeZoneName),
					teamMemberIdsToAssign: idsOf(assignedUsers),
				},
			};
			const { data } = await apolloFormSubmitPromise(() =>
				apollo.mutate({ mutation: ASSESSMENT_CREATE, variables: { id, input, ...included } }),
			);
			return { id: data.request?.assessment?.id };
		},
		async findSaved({ requestId, instructions = "", schedule = {}, assignedUsers = [] }) {
			const { data } = await apollo.query({
				query: REQUEST_QUERY,
				variables: { requestId, ...included },
				fetchPolicy: "network-only",
			});
			const assessment = data?.request?.assessment;
			if (!assessment) return undefined;
			const stored = toFormValues(assessment, accountTimeZoneName);
			const essence = (text: string, when: ChosenSchedule, team: Forms) =>
				JSON.stringify([
					text.trim(),
					toSchedulePoints(when, accountTimeZoneName),
					idsOf(team).sort(),
				]);
			const isOther =
				essence(instructions, schedule, assignedUsers) !==
				essence(stored.instructions, stored.schedule, assessment.assignedUsers.nodes);
			return { id: assessment.id, isOther };
		},
		async saveChanges(found, values) {
			if (found.id && !found.isOther) await editAssessment({ ...values, assessmentId: found.id });
			return found;
		},
	});
	return async ({ requestId, selectedForms, ...values }: Create) => {
		if (made.current && !isEqual(made.current.values, values))
			await editAssessment({ ...values, assessmentId: made.current.id });
		const { id, isOther }: Found = made.current ?? (await saveOnce({ requestId, ...values }));
		if (isOther)
			throw { errorType: FormSubmitErrorType.UserError, userErrors: { assessment: thereIsOne } };
		if (id) made.current = { id, values };
		if (selectedForms) await saveForms(requestId, selectedForms);
	};
}
