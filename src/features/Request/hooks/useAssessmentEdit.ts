import { useApolloClient } from "@apollo/client/react";
import { toSchedulePoints } from "@/components/InputDateTime";
import { submitChange } from "@/graphql/submit";
import { useAccountTimeInfo } from "@/hooks/useAccountFormats";
import { idsOf } from "@/utils/mergeListChanges";
import type { AssessmentFormValues } from "../utils/assessment";
import { ASSESSMENT_EDIT } from "./assessmentDocuments";
import { useRequestIncludeFlags } from "./useRequestQuery";

interface AssessmentChanges extends Partial<Omit<AssessmentFormValues, "assignedUsers">> {
	assignedUsers?: readonly { id: string }[];
	assessmentId: string;
}

/**
 * Edits a saved assessment. Rejects with a `FormSubmitError`. Only given fields are sent, since the office may have
 * changed the others.
 */
export function useAssessmentEdit() {
	const apollo = useApolloClient();
	const includeFlags = useRequestIncludeFlags();
	const { accountTimeZoneName } = useAccountTimeInfo();
	return async ({ assessmentId, instructions, schedule, assignedUsers }: AssessmentChanges) => {
		const { startAt = null, endAt = null } = toSchedulePoints(schedule ?? {}, accountTimeZoneName);
		const changes = {
			...(instructions !== undefined && { instructions }),
			...(schedule && { startAt, endAt }),
			...(assignedUsers && { assignedUsers: idsOf(assignedUsers) }),
		};
		if (Object.keys(changes).length === 0) return;
		await submitChange(
			assessmentId,
			(options) => apollo.mutate({ mutation: ASSESSMENT_EDIT, ...options }),
			{ id: assessmentId, ...includeFlags, ...changes },
		);
	};
}
