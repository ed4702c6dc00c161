import type { MessageDescriptor } from "react-intl";

export const messages = {
	titleWithPricing: {
		id: "features.Job.components.JobHeader.titleWithPricing",
		defaultMessage: "Job #{jobNumber} for {name} for {amount}",
	},
	titleWithoutPricing: {
		id: "features.Job.components.JobHeader.titleWithoutPricing",
		defaultMessage: "Job #{jobNumber} for {name}",
	},
	unscheduled: {
		id: "features.Job.components.JobHeader.components.JobHeaderSchedule.unscheduled",
		defaultMessage: "This job hasn’t been scheduled",
	},
	starts: {
		id: "features.Job.components.JobHeader.components.JobHeaderSchedule.starts",
		defaultMessage: "Start date",
	},
	collectSignature: {
		id: "features.Job.components.JobHeader.utils.getButtonGroupItem.collectSignature",
		defaultMessage: "Collect Signature",
	},
	generateInvoice: {
		id: "features.Job.components.JobHeader.utils.getButtonGroupItem.generateInvoice",
		defaultMessage: "Create Invoice",
	},
	goToVisits: {
		id: "features.Job.components.JobHeader.utils.getButtonGroupItem.goToVisits",
		defaultMessage: "Go to Visits",
	},
	sendBookingConfirmation: {
		id: "features.Job.components.JobHeader.utils.getButtonGroupItem.sendBookingConfirmation",
		defaultMessage: "Send Booking Confirmation",
	},
	resendBookingConfirmation: {
		id: "features.Job.components.JobHeader.utils.getButtonGroupItem.resendBookingConfirmation",
		defaultMessage: "Resend Booking Confirmation",
	},
	closeJob: {
		id: "features.Job.components.JobHeader.utils.getButtonGroupItem.closeJob",
		defaultMessage: "Close Job",
	},
	reopenJob: {
		id: "features.Job.components.JobHeader.utils.getButtonGroupItem.reopenJob",
		defaultMessage: "Re-open Job",
	},
	deleteJob: {
		id: "features.Job.components.JobHeader.utils.getButtonGroupItem.deleteJob",
		defaultMessage: "Delete Job",
	},
} satisfies Record<string, MessageDescriptor>;
