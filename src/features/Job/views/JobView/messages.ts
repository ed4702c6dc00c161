import type { MessageDescriptor } from "react-intl";

export const messages = {
	loadingA11yLabel: {
		id: "features.Job.views.JobView.loadingA11yLabel",
		defaultMessage: "loading",
	},
	jobTabTitle: {
		id: "features.Job.views.JobView.jobTabTitle",
		defaultMessage: "Job",
	},
	notesTabTitle: {
		id: "features.Job.views.JobView.notesTabTitle",
		defaultMessage: "Notes",
	},
	jobViewA11YLabel: {
		id: "features.Job.views.JobView.jobViewA11YLabel",
		defaultMessage: "Job view",
	},
	emptyNotesList: {
		id: "features.Job.views.JobView.emptyNotesList",
		defaultMessage: "Job #{number} has no notes",
	},
	emptyLineItemsMessage: {
		id: "features.Job.views.JobView.emptyLineItemsMessage",
		defaultMessage: "There haven't been any line items added yet",
	},
	emptyJobFormsMessage: {
		id: "features.Job.views.JobView.emptyJobFormsMessage",
		defaultMessage: "There haven't been any job forms added yet",
	},
	productServiceSectionTitle: {
		id: "features.Job.views.JobView.productServiceSectionTitle",
		defaultMessage: "Product / Service",
	},
	jobForms: {
		id: "features.JobForm.components.AddJobFormsCard.addJobFormCard",
		defaultMessage: "Job forms",
	},
} satisfies Record<string, MessageDescriptor>;
