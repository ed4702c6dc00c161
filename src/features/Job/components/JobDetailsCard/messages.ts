import type { MessageDescriptor } from "react-intl";

export const messages = {
	jobTitle: {
		id: "features.Job.components.JobDetailsCard.JobTitle",
		defaultMessage: "Job title",
	},
	jobNumber: {
		id: "features.Job.components.JobDetailsCard.jobNumber",
		defaultMessage: "Job number",
	},
	instructions: {
		id: "features.Job.components.JobDetailsCard.instructions",
		defaultMessage: "Instructions",
	},
	reviewTitle: {
		id: "features.Job.components.JobDetailsCard.reviewTitle",
		defaultMessage: "Ask for a review",
	},
	yes: {
		id: "features.Job.components.JobDetailsCard.yes",
		defaultMessage: "Yes",
	},
	no: {
		id: "features.Job.components.JobDetailsCard.no",
		defaultMessage: "No",
	},
	nextReview: {
		id: "features.Job.components.JobDetailsCard.nextReview",
		defaultMessage: "Next available {nextReviewDate}",
	},
	overviewHeading: {
		id: "features.Job.views.JobView.components.JobOverview.overviewHeading",
		defaultMessage: "Overview",
	},
} satisfies Record<string, MessageDescriptor>;
