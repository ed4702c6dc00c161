import type { MessageDescriptor } from "react-intl";

const id = "features.JobForm.components.FailedJobFormSubmissionsOverlay";

export const messages = {
	title: { id: `${id}.title`, defaultMessage: "Retry offline saves" },
	description: {
		id: `${id}.description`,
		defaultMessage: "Select retry to attempt to sync these forms",
	},
	retry: { id: `${id}.retry`, defaultMessage: "Retry" },
	job: { id: `${id}.job`, defaultMessage: "{visitTitle} - Job #{number}" },
	formsSyncedSuccessfully: {
		id: `${id}.formsSyncedSuccessfully`,
		defaultMessage: "{count}/{total} forms synced successfully",
	},
	formsSyncedFailed: {
		id: `${id}.formsSyncedFailed`,
		defaultMessage:
			"{number, plural, one {# form couldn't be submitted. Review the form to fix the issue.} other {# forms couldn't be submitted. Review the forms to fix the issue.}}",
	},
	allFormsSyncedSuccessfully: {
		id: `${id}.allFormsSyncedSuccessfully`,
		defaultMessage: "All forms synced successfully",
	},
	done: { id: `${id}.done`, defaultMessage: "Done" },
	discard: { id: `${id}.discard`, defaultMessage: "Discard" },
	discardTitle: { id: `${id}.discardTitle`, defaultMessage: "Discard this form?" },
	discardDetail: {
		id: `${id}.discardDetail`,
		defaultMessage: "Answers and photos that only this phone has will be lost",
	},
	cancel: { id: `${id}.cancel`, defaultMessage: "Cancel" },
	displacedTitle: {
		id: `${id}.displacedTitle`,
		defaultMessage: "“{form}” has other questions now",
	},
	displacedDetail: {
		id: `${id}.displacedDetail`,
		defaultMessage:
			"Some of your answers have no place in it any more. They wait as a note behind “Add Note” of the job.",
	},
	goneTitle: { id: `${id}.goneTitle`, defaultMessage: "The visit of “{form}” was removed" },
	goneDetail: {
		id: `${id}.goneDetail`,
		defaultMessage: "Your answers wait as a note behind “Add Note” of the job.",
	},
	jobFormSynced: {
		id: "features.JobForm.views.JobFormEdit.jobFormSynced",
		defaultMessage: "Your notes and job forms have now synced",
	},
} satisfies Record<string, MessageDescriptor>;
