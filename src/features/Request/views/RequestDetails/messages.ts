import type { MessageDescriptor } from "react-intl";

const id = "components.RequestDetailsCard.components.RequestDetails" as const;

export const messages = {
	requestDetailsModalTitle: { id: `${id}.requestDetailsModalTitle`, defaultMessage: "Request" },
	requestDetailHeadingTitleLabel: {
		id: `${id}.requestDetailHeadingTitleLabel`,
		defaultMessage: "Request title",
	},
	assessment: { id: `${id}.components.AssessmentFields.assessment`, defaultMessage: "Assessment" },
	assessmentInstructions: {
		id: `${id}.components.AssessmentFields.assessmentInstructions`,
		defaultMessage: "Instructions",
	},
	assessmentSchedule: {
		id: `${id}.components.AssessmentFields.assessmentSchedule`,
		defaultMessage: "Assessment schedule",
	},
	assessmentUnscheduled: {
		id: `${id}.components.AssessmentFields.assessmentUnscheduled`,
		defaultMessage: "Unscheduled",
	},
	assessmentAssignedTeam: {
		id: `${id}.components.AssessmentFields.assessmentAssignedTeam`,
		defaultMessage: "Team",
	},
} satisfies Record<string, MessageDescriptor>;
