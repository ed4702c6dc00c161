import type { MessageDescriptor } from "react-intl";

const prompt = "features.Visit.views.VisitView.components.JobFormIncomplete";
const card = "features.JobForm.components.JobFormsCard";

export const messages = {
	jobFormIncompleteTitle: {
		id: `${prompt}.jobFormIncompleteTitle`,
		defaultMessage: "A job form isn't filled out",
	},
	multipleJobFormsIncompleteTitle: {
		id: `${prompt}.multipleJobFormsIncompleteTitle`,
		defaultMessage: "Job forms aren't filled out",
	},
	beforeYouGo: {
		id: `${prompt}.beforeYouGo`,
		defaultMessage: "Before you go, you may need to fill out some details in your job form:",
	},
	beforeYouGoMultiple: {
		id: `${prompt}.beforeYouGoMultiple`,
		defaultMessage: "Before you go, you may need to fill out some details in your job forms:",
	},
	completeVisit: { id: `${prompt}.completeVisit`, defaultMessage: "Complete Visit" },
} satisfies Record<string, MessageDescriptor>;

export const cardMessages = {
	completedRequiredQuestions: {
		id: `${card}.completedRequiredQuestions`,
		defaultMessage: "{answeredRequiredFields}/{totalRequiredFields} required fields complete",
	},
	lastUpdatedBy: {
		id: `${card}.lastUpdatedBy`,
		defaultMessage: "Updated {date} {time} by {username}",
	},
	lastUpdated: { id: `${card}.lastUpdated`, defaultMessage: "Updated {date} {time}" },
	notFilled: { id: `${card}.notFilled`, defaultMessage: "Not filled" },
} satisfies Record<string, MessageDescriptor>;
