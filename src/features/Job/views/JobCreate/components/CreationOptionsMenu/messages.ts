import type { MessageDescriptor } from "react-intl";

const id = "features.Job.views.JobCreate.components.CreationOptionsMenu" as const;

export const messages = {
	overlayTitle: { id: `${id}.overlayTitle`, defaultMessage: "Your first job" },
	seeAnExampleTitle: { id: `${id}.seeAnExample`, defaultMessage: "See an example" },
	seeAnExampleParagraph: {
		id: `${id}.seeAnExampleParagraph`,
		defaultMessage: "Learn how Brisko organizes your work details by creating a sample job",
	},
	tryItYourselfTitle: { id: `${id}.tryItYourself`, defaultMessage: "Try it yourself" },
	tryItYourselfParagraph: {
		id: `${id}.tryItYourselfParagraph`,
		defaultMessage: "Add new work to your schedule by creating a job for a client",
	},
	activityIndicatorMessage: {
		id: `${id}.components.MenuLoader.activityIndicatorMessage`,
		defaultMessage: "Creating a job",
	},
	jobTitle: { id: `${id}.jobTitle`, defaultMessage: "Sample job for {name}" },
	jobInstructions: {
		id: `${id}.jobInstructions`,
		defaultMessage: "Confirm the details of the job with the client on-site before starting work.",
	},
} satisfies Record<string, MessageDescriptor>;
