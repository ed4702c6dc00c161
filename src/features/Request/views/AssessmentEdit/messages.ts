import type { MessageDescriptor } from "react-intl";

const id = "features.Request.components.AssessmentEdit" as const;

export const messages = {
	AssessmentInstructionsAdd: {
		id: `${id}.AssessmentInstructionsAdd`,
		defaultMessage: "Add instructions",
	},
	AssessmentInstructionsEdit: {
		id: `${id}.AssessmentInstructionsEdit`,
		defaultMessage: "Edit instructions",
	},
	saveButtonLabel: { id: `${id}.saveButtonLabel`, defaultMessage: "Save Assessment" },
	saveInstructionsButtonLabel: {
		id: `${id}.saveInstructionsButtonLabel`,
		defaultMessage: "Save Instructions",
	},
	saveScheduleButtonLabel: { id: `${id}.saveScheduleButtonLabel`, defaultMessage: "Save Schedule" },
	scheduleAssessment: { id: `${id}.scheduleAssessment`, defaultMessage: "On-site assessment" },
	assessmentScheduleEdit: { id: `${id}.assessmentScheduleEdit`, defaultMessage: "Edit schedule" },
	serverValidationError: {
		id: `${id}.serverValidationError`,
		defaultMessage: "Assessment can't be saved. The following changes need to be made:",
	},
	scheduleSectionTitle: { id: `${id}.scheduleSectionTitle`, defaultMessage: "Schedule" },
	assessmentCustomFormsCardTitle: {
		id: `${id}.assessmentCustomFormsCardTitle`,
		defaultMessage: "Custom forms",
	},
	deleteAssessment: { id: `${id}.deleteAssessment`, defaultMessage: "Delete assessment" },
	deleteAssessmentTitle: {
		id: `${id}.deleteAssessmentTitle`,
		defaultMessage: "Delete assessment?",
	},
	deleteAssessmentMessage: {
		id: `${id}.deleteAssessmentMessage`,
		defaultMessage: "This will delete assessment instructions and schedule.",
	},
	deleteConfirmButton: { id: `${id}.deleteConfirmButton`, defaultMessage: "Delete" },
	deleteCancelButton: { id: `${id}.deleteCancelButton`, defaultMessage: "Cancel" },
	instructionsPlaceholder: {
		id: `${id}.components.AssessmentEditInstructions.instructionsPlaceholder`,
		defaultMessage: "Instructions",
	},
	thereIsOne: {
		id: `${id}.thereIsOne`,
		defaultMessage: "Somebody else has planned an assessment for this request already.",
	},
	assessmentDeleted: { id: `${id}.assessmentDeleted`, defaultMessage: "Assessment deleted" },
	deletionError: { id: `${id}.deletionError`, defaultMessage: "The assessment wasn't deleted" },
} satisfies Record<string, MessageDescriptor>;
