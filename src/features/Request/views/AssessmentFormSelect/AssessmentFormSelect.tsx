import { useIntl } from "react-intl";
import { FormSelectorLoader } from "@/components/FormSelector";
import { needsParams } from "@/components/NeedsParams";
import { useParams } from "@/navigation/routes";
import { messages } from "./messages";

/** Selects an assessment's forms, and passes them to its form. */
export const AssessmentFormSelect = needsParams(["onSelect"], () => {
	const { formatMessage } = useIntl();
	const { record, selectedAssessmentForms, onSelect } = useParams("AssessmentFormSelect");
	return (
		<FormSelectorLoader
			record={record}
			title={formatMessage(messages.AssessmentFormSelectTitle)}
			saveButtonLabel={formatMessage(messages.AssessmentFormSelectSaveButtonLabel)}
			removalWarningMessage={formatMessage(messages.assessmentFormRemovalWarning)}
			selectedForms={selectedAssessmentForms}
			onSelect={onSelect}
		/>
	);
});
