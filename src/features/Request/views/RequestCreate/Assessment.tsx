import { useFormContext } from "react-hook-form";
import { useAccountTimeInfo } from "@/hooks/useAccountFormats";
import { AssessmentDetails } from "../../components/AssessmentDetails";
import { convertAssessmentData, toAssignedUsers } from "../../utils/assessment";
import { type RequestCreateFormState, useWatchRequest } from "./formState";

/** The assessment. It is sent only with the request itself. */
export function Assessment() {
	const { accountTimeZoneName } = useAccountTimeInfo();
	const { getValues, setValue } = useFormContext<RequestCreateFormState>();
	const [assessment] = useWatchRequest({ name: ["assessment"] });
	const write = (next: RequestCreateFormState["assessment"]) =>
		setValue("assessment", next, { shouldDirty: true });
	return (
		<AssessmentDetails
			assessment={assessment}
			canEdit
			onSave={async (values) =>
				write(convertAssessmentData(values, getValues("assessment"), accountTimeZoneName))
			}
			onRemove={async () => write(undefined)}
			onSaveAssignedTeam={(team) => {
				const current = getValues("assessment");
				if (current) write({ ...current, assignedUsers: toAssignedUsers(team) });
			}}
			onSaveForms={(forms) => {
				const current = getValues("assessment");
				if (current) write({ ...current, jobForms: { nodes: forms } });
			}}
		/>
	);
}
