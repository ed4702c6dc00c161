/**
 * Defines the overview section's messages, with the ids that translations are found by and English
 * defaults.
 */
const id = "features.Job.views.JobCreate.section.Overview" as const;

/**
 * The ids of the two placeholders also serve as test ids, so renaming one affects tests as well as
 * translations.
 */
export const messages = {
	overviewSection: { id: `${id}.overviewSection`, defaultMessage: "Overview" },
	jobTitlePlaceholder: { id: `${id}.jobTitlePlaceholder`, defaultMessage: "Job title" },
	jobTitleInputA11yLabel: {
		id: `${id}.jobTitleInputA11yLabel`,
		defaultMessage: "Job title input",
	},
	instructionsPlaceholder: { id: `${id}.instructionsPlaceholder`, defaultMessage: "Instructions" },
	instructionsInputA11yLabel: {
		id: `${id}.instructionsInputA11yLabel`,
		defaultMessage: "Instructions input",
	},
	addJobFormCard: {
		id: "features.JobForm.components.AddJobFormsCard.addJobFormCard",
		defaultMessage: "Job forms",
	},
};
