import { useFormContext } from "react-hook-form";
import { useAccountTimeInfo } from "@/hooks/useAccountFormats";
import { AssessmentDetails } from "../../components/AssessmentDetails";
import {
	type AssessmentValue,
	convertAssessmentData,
	toAssignedUsers,
} from "../../utils/assessment";
import { type RequestCreateFormState, useWatchRequest } from "./formState";

/** The assessment. It is sent only with the request itself. */
export function Assessment() {
	const { accountTimeZoneName } = useAccountTimeInfo();
	const { getValues, setValue } = useFormContext<RequestCreateFormState>();
	const [assessment] = useWatchRequest({ name: ["assessment"] });

	function setAssessment(newAssessment: RequestCreateFormState["assessment"]) {
		setValue("assessment", newAssessment, { shouldDirty: true });
	}

	function changeAssessment(changes: Partial<AssessmentValue>) {
		const currentAssessment = getValues("assessment");
		if (currentAssessment) setAssessment({ ...currentAssessment, ...changes });
	}

	return (
		<AssessmentDetails
			assessment={assessment}
			canEdit
			onSave={async (values) =>
				setAssessment(convertAssessmentData(values, getValues("assessment"), accountTimeZoneName))
			}
			onRemove={async () => setAssessment(undefined)}
			onSaveAssignedTeam={(team) => changeAssessment({ assignedUsers: toAssignedUsers(team) })}
			onSaveForms={(forms) => changeAssessment({ jobForms: { nodes: forms } })}
		/>
	);
}
