import { useApolloClient } from "@apollo/client/react";
import isEqual from "fast-deep-equal";
import { useRef } from "react";
import { toSchedulePoints } from "@/components/InputDateTime";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { useAccountTimeInfo } from "@/hooks/useAccountFormats";
import { useSaveOnce } from "@/hooks/useSaveOnce";
import { AssessmentFieldType, type AssessmentFormValues } from "../utils/assessment";
import { ASSESSMENT_CREATE, ASSESSMENT_EDIT, REQUEST_EDIT_JOB_FORMS } from "./assessmentDocuments";
import { REQUEST_QUERY } from "./documents";
import { useIncluded } from "./useRequestQuery";

const idsOf = (list: readonly { id: string }[]) => list.map(({ id }) => id);

/** Sends all forms that a request's assessment is to have. */
function useSaveForms() {
	const apollo = useApolloClient();
	return (requestId: string, forms: readonly { id: string }[]) =>
		apolloFormSubmitPromise(() =>
			apollo.mutate({
				mutation: REQUEST_EDIT_JOB_FORMS,
				variables: { requestId, input: { formIds: idsOf(forms) } },
			}),
		);
}

type Values = Partial<AssessmentFormValues>;

interface Edit extends Values {
	assessmentId: string;
	/** What else the values hold is left alone: the office may have changed it since. */
	fieldType?: AssessmentFieldType;
	/** Needed where forms are chosen. */
	requestId?: string;
}

/** Changes an assessment that the service has; rejects as a form's save does. */
export function useAssessmentEdit() {
	const apollo = useApolloClient();
	const included = useIncluded();
	const { accountTimeZoneName } = useAccountTimeInfo();
	const saveForms = useSaveForms();
	return async ({
		assessmentId: id,
		fieldType = AssessmentFieldType.Assessment,
		requestId,
		instructions,
		schedule = {},
		assignedUsers = [],
		selectedForms,
	}: Edit) => {
		const covers = (part: AssessmentFieldType) =>
			fieldType === part || fieldType === AssessmentFieldType.Assessment;
		const { startAt = null, endAt = null } = toSchedulePoints(schedule, accountTimeZoneName);
		const variables = {
			id,
			...included,
			...(covers(AssessmentFieldType.Instructions) && { instructions }),
			...(covers(AssessmentFieldType.Schedule) && { startAt, endAt }),
			...(covers(AssessmentFieldType.AssignedUsers) && { assignedUsers: idsOf(assignedUsers) }),
		};
		await apolloFormSubmitPromise(() => apollo.mutate({ mutation: ASSESSMENT_EDIT, variables }));
		if (selectedForms && requestId) await saveForms(requestId, selectedForms);
	};
}

interface Create extends Values {
	requestId: string;
}

/**
 * Gives a request its assessment, and then the forms that were chosen; rejects as a form's save does. However
 * often it fails in the middle, the next press goes on from what the service has.
 */
export function useAssessmentCreate() {
	const apollo = useApolloClient();
	const included = useIncluded();
	const { accountTimeZoneName } = useAccountTimeInfo();
	const saveForms = useSaveForms();
	const editAssessment = useAssessmentEdit();
	const made = useRef<{ id: string; values: Values }>(undefined);
	const saveOnce = useSaveOnce<Create, string | undefined>({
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
			return data.request?.assessment?.id;
		},
		async findSaved({ requestId }) {
			const { data } = await apollo.query({
				query: REQUEST_QUERY,
				variables: { requestId, ...included },
				fetchPolicy: "network-only",
			});
			return data?.request?.assessment?.id;
		},
		async saveChanges(assessmentId, values) {
			if (assessmentId) await editAssessment({ ...values, assessmentId });
			return assessmentId;
		},
	});
	return async ({ requestId, selectedForms, ...values }: Create) => {
		if (made.current && !isEqual(made.current.values, values))
			await editAssessment({ ...values, assessmentId: made.current.id });
		const id = made.current?.id ?? (await saveOnce({ requestId, ...values }));
		if (id) made.current = { id, values };
		if (selectedForms) await saveForms(requestId, selectedForms);
	};
}
