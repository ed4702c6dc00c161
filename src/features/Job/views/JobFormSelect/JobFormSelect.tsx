import { useIntl } from "react-intl";
import { FormSelectorLoader } from "@/components/FormSelector";
import { needsParams } from "@/components/NeedsParams";
import { useParams } from "@/navigation/routes";
import { messages } from "./messages";
import { useJobFormEdit } from "./useJobFormEdit";

/** Selects the forms that the crew fills in on each visit. Those of a new job are returned to its form. */
export const JobFormSelect = needsParams([["jobId", "onSelect"]], () => {
	const { formatMessage } = useIntl();
	const params = useParams("JobFormSelect");
	const saveForms = useJobFormEdit(params.jobId ?? "");
	const texts = {
		title: formatMessage(messages.JobFormSelectTitle),
		saveButtonLabel: formatMessage(messages.saveButtonLabel),
		removalWarningMessage: formatMessage(messages.JobFormRemovalWarning),
		serverValidationErrorMessage: formatMessage(messages.serverValidationError),
	};
	if (params.jobId !== undefined)
		return <FormSelectorLoader {...texts} workObjectId={params.jobId} onSubmit={saveForms} />;
	return (
		<FormSelectorLoader
			{...texts}
			selectedForms={params.selectedJobForms}
			onSelect={params.onSelect}
		/>
	);
});
