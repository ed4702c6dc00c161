/*
 * Builds react-intl descriptors whose ids join one shared prefix to the property name, so the
 * Spanish table must use the same prefix.
 */
import type { MessageDescriptor } from "react-intl";

const id = "features.Request.components.AssessmentDetails" as const;

/**
 * The satisfies check validates each descriptor yet keeps the exact property names for callers.
 */
export const messages = {
	assessmentDetailsTitle: {
		id: `${id}.assessmentDetailsTitle`,
		defaultMessage: "Assessment details",
	},
	scheduleAssessmentCardTitle: {
		id: `${id}.scheduleAssessmentCardTitle`,
		defaultMessage: "Schedule",
	},
	assignedTeamCardTitle: { id: `${id}.assignedTeamCardTitle`, defaultMessage: "Assigned team" },
	assessmentUnscheduled: { id: `${id}.assessmentUnscheduled`, defaultMessage: "Unscheduled" },
	customForms: { id: `${id}.customForms`, defaultMessage: "Custom forms" },
} satisfies Record<string, MessageDescriptor>;
