import type { MessageDescriptor } from "react-intl";

const id = "features.Job.views.JobCreate.components.Scheduling" as const;

export const messages = {
	scheduleHeading: { id: "features.Job.scheduleHeading", defaultMessage: "Schedule" },
	scheduleLater: { id: `${id}.scheduleLater`, defaultMessage: "Schedule later" },
	loanValidUntil: {
		id: `${id}.WisetackLoanValidUntil`,
		defaultMessage: "The current loan offer is valid until {loanExpiryDate}",
	},
	repeatingDisabledForWisetack: {
		id: `${id}.repeatingDisabledForWisetack`,
		defaultMessage: "Jobs can not repeat when offering Wisetack financing",
	},
} satisfies Record<string, MessageDescriptor>;
