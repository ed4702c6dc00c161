import type { MessageDescriptor } from "react-intl";

const id = "features.Request.views.AssessmentFormSelect" as const;

export const messages = {
	AssessmentFormSelectTitle: {
		id: `${id}.AssessmentFormSelectTitle`,
		defaultMessage: "Custom forms",
	},
	assessmentFormRemovalWarning: {
		id: `${id}.assessmentFormRemovalWarning`,
		defaultMessage: "Any forms you remove will no longer be included in the assessment",
	},
	AssessmentFormSelectSaveButtonLabel: {
		id: `${id}.AssessmentFormSelectSaveButtonLabel`,
		defaultMessage: "Save Custom Forms",
	},
} satisfies Record<string, MessageDescriptor>;
