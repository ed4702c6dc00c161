import type { MessageDescriptor } from "react-intl";

export const messages = {
	closeJobSheetTitle: {
		id: "features.Job.components.JobHeader.components.CloseJobBottomSheet.closeJobSheetTitle",
		defaultMessage: "Close job with incomplete visits?",
	},
	loadingA11yLabel: {
		id: "features.Job.components.JobHeader.components.CloseJobBottomSheet.loadingA11yLabel",
		defaultMessage: "loading",
	},
	completePastDestroyFutureVisits: {
		id: "features.Job.components.JobHeader.components.CloseJobBottomSheet.completePastDestroyFutureVisits",
		defaultMessage:
			"Complete {pastCount, plural, one {1 late visit} other {{pastCount} late visits}} and remove {futureCount, plural, one {1 upcoming visit} other {{futureCount} upcoming visits}}",
	},
	destroyPastAndFutureVisits: {
		id: "features.Job.components.JobHeader.components.CloseJobBottomSheet.destroyPastAndFutureVisits",
		defaultMessage:
			"Remove {total, plural, one {1 incomplete visit} other {all {total} incomplete visits}}",
	},
	onlyPastVisitsComplete: {
		id: "features.Job.components.JobHeader.components.CloseJobBottomSheet.onlyPastVisitsComplete",
		defaultMessage:
			"Complete {pastCount, plural, one {1 late visit} other {{pastCount} late visits}}",
	},
	onlyPastOrFutureDestroy: {
		id: "features.Job.components.JobHeader.components.CloseJobBottomSheet.onlyPastOrFutureDestroy",
		defaultMessage:
			"Remove {total, plural, one {1 incomplete visit} other {{total} incomplete visits}}",
	},
	completionsWait: {
		id: "features.Job.components.JobHeader.hooks.useCloseJobWorker.completionsWait",
		defaultMessage:
			"A visit that was completed on this phone hasn't been sent yet. Close the job once it has.",
	},
	deleteJobPromptTitle: {
		id: "features.Job.components.JobHeader.hooks.useJobDeleteWorker.deleteJobPromptTitle",
		defaultMessage: "Delete Job?",
	},
	deleteJobPromptDescription: {
		id: "features.Job.components.JobHeader.hooks.useJobDeleteWorker.deleteJobPromptDescription",
		defaultMessage:
			"By deleting this job, you will also delete {totalVisits} {totalVisits, plural, =1 {visit} other {visits}} and associated information",
	},
	deleteJobNoVisitsPromptDescription: {
		id: "features.Job.components.JobHeader.hooks.useJobDeleteWorker.deleteJobNoVisitsPromptDescription",
		defaultMessage: "This job will be permanently deleted",
	},
	jobDeletedToastLabel: {
		id: "features.Job.components.JobHeader.hooks.useJobDeleteWorker.jobDeletedToastLabel",
		defaultMessage: "Job deleted",
	},
	jobConfirmationAlreadySentWarning: {
		id: "features.Job.components.JobHeader.components.JobButtonGroup.jobConfirmationAlreadySentWarning",
		defaultMessage: "Booking confirmation was sent on {sentAt}",
	},
} satisfies Record<string, MessageDescriptor>;
