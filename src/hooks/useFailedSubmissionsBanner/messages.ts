import type { MessageDescriptor } from "react-intl";

const id = "hooks.useFailedSubmissionsBanner";

export const messages = {
	failedSubmissionsTitle: {
		id: `${id}.`,
		defaultMessage:
			"{count, plural, one {# job form wasn't saved} other {# job forms weren't saved}}",
	},
	failedSubmissionsContent: {
		id: `${id}.failedSubmissionsContent`,
		defaultMessage: "You need to retry to sync your changes",
	},
	retry: { id: `${id}.retry`, defaultMessage: "Retry" },
} satisfies Record<string, MessageDescriptor>;
