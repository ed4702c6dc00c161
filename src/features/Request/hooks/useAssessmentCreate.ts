import { useApolloClient } from "@apollo/client/react";
import isEqual from "fast-deep-equal";
import { useRef } from "react";
import { type ChosenSchedule, toSchedulePoints } from "@/components/InputDateTime";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { useAccountTimeInfo } from "@/hooks/useAccountFormats";
import { useSaveOnce } from "@/hooks/useSaveOnce";
import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import { idsOf } from "@/utils/mergeListChanges";
import { type AssessmentFormValues, toFormValues } from "../utils/assessment";
import { ASSESSMENT_CREATE } from "./assessmentDocuments";
import { REQUEST_QUERY } from "./documents";
import { useAssessmentEdit } from "./useAssessmentEdit";
import { useRequestIncludeFlags } from "./useRequestQuery";
import { useSaveAssessmentForms } from "./useSaveAssessmentForms";

type AssessmentValues = Partial<AssessmentFormValues>;

interface NewAssessment extends AssessmentValues {
	requestId: string;
}

/** The request's assessment, as the service has stored it. */
interface StoredAssessment {
	id?: string;
	isMadeByOtherUser?: boolean;
}

/**
 * Creates a request's assessment, then adds the selected forms. Rejects with a `FormSubmitError`. After a failure in
 * between, the next press continues from what is stored. If a colleague has planned the assessment meanwhile, it keeps
 * its day and team, and the error's text is `alreadyPlannedText`.
 */
export function useAssessmentCreate(alreadyPlannedText: string) {
	const apollo = useApolloClient();
	const includeFlags = useRequestIncludeFlags();
	const { accountTimeZoneName } = useAccountTimeInfo();
	const saveForms = useSaveAssessmentForms();
	const editAssessment = useAssessmentEdit();
	const createdAssessmentRef = useRef<{ id: string; values: AssessmentValues }>(undefined);

	/** A text that is equal for assessments with the same instructions, schedule and team. */
	function getComparableText(
		instructions: string,
		schedule: ChosenSchedule,
		team: readonly { id: string }[],
	): string {
		return JSON.stringify([
			instructions.trim(),
			toSchedulePoints(schedule, accountTimeZoneName),
			idsOf(team).sort(),
		]);
	}

	const createOnce = useSaveOnce<NewAssessment, StoredAssessment>({
		async save({ requestId, instructions, schedule = {}, assignedUsers = [] }) {
			const input = {
				instructions,
				schedule: {
					...toSchedulePoints(schedule, accountTimeZoneName),
					teamMemberIdsToAssign: idsOf(assignedUsers),
				},
			};
			const variables = { id: requestId, input, ...includeFlags };
			const { data } = await apolloFormSubmitPromise(() =>
				apollo.mutate({ mutation: ASSESSMENT_CREATE, variables }),
			);
			return { id: data.request?.assessment?.id };
		},
		async findSaved({ requestId, instructions = "", schedule = {}, assignedUsers = [] }) {
			const { data } = await apollo.query({
				query: REQUEST_QUERY,
				variables: { requestId, ...includeFlags },
				fetchPolicy: "network-only",
			});
			const assessment = data?.request?.assessment;
			if (!assessment) return undefined;
			const storedValues = toFormValues(assessment, accountTimeZoneName);
			const storedText = getComparableText(
				storedValues.instructions,
				storedValues.schedule,
				assessment.assignedUsers.nodes,
			);
			const sentText = getComparableText(instructions, schedule, assignedUsers);
			return { id: assessment.id, isMadeByOtherUser: storedText !== sentText };
		},
		async saveChanges(storedAssessment, values) {
			const { id: assessmentId, isMadeByOtherUser } = storedAssessment;
			if (assessmentId && !isMadeByOtherUser) await editAssessment({ ...values, assessmentId });
			return storedAssessment;
		},
	});

	/** Creates the assessment, or changes the one that an earlier press has created. */
	async function saveAssessment(
		requestId: string,
		values: AssessmentValues,
	): Promise<StoredAssessment> {
		const createdAssessment = createdAssessmentRef.current;
		if (!createdAssessment) return createOnce({ requestId, ...values });
		if (!isEqual(createdAssessment.values, values)) {
			await editAssessment({ ...values, assessmentId: createdAssessment.id });
		}
		return { id: createdAssessment.id };
	}

	return async ({ requestId, selectedForms, ...values }: NewAssessment) => {
		const { id, isMadeByOtherUser } = await saveAssessment(requestId, values);
		if (isMadeByOtherUser) {
			const failure: FormSubmitError = {
				errorType: FormSubmitErrorType.UserError,
				userErrors: { assessment: alreadyPlannedText },
			};
			throw failure;
		}
		if (id) createdAssessmentRef.current = { id, values };
		if (selectedForms) await saveForms(requestId, selectedForms);
	};
}
