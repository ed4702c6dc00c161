import type { ReactElement } from "react";
import type { IntlShape } from "react-intl";
import type { Job } from "../../hooks";
import { JobEditSectionEnum } from "../../utils/jobEditSections";
import { JobDetailsEditCard } from "./JobDetailsEditCard";
import { JobInstructionsEditCard } from "./JobInstructionsEditCard";
import { saveButtonMessages as messages } from "./messages";

export type JobFormValues = Partial<
	Pick<Job, "title" | "jobNumber" | "customFields" | "allowReviewRequest" | "instructions">
> & { salespersonId?: string | null };

interface JobSection {
	formSection: ReactElement;
	initialValues: JobFormValues;
	saveButtonLabel: string;
}

/** The title, fields and texts of the form for one section of a job. */
export function getJobSectionValues(
	formatMessage: IntlShape["formatMessage"],
	section: JobEditSectionEnum,
	job: Job,
): JobSection {
	if (section === JobEditSectionEnum.Instructions)
		return {
			formSection: (
				<JobInstructionsEditCard isWarningVisible={job.visitsInfo.incompleteTotal > 0} />
			),
			initialValues: { instructions: job.instructions },
			saveButtonLabel: formatMessage(messages.instructionsSaveButtonLabel),
		};
	return {
		formSection: <JobDetailsEditCard nextDateToSendReviewSms={job.nextDateToSendReviewSms} />,
		initialValues: {
			title: job.title,
			jobNumber: job.jobNumber,
			customFields: job.customFields,
			salespersonId: job.salesperson?.id,
			allowReviewRequest: job.allowReviewRequest,
		},
		saveButtonLabel: formatMessage(messages.detailSaveButtonLabel),
	};
}
