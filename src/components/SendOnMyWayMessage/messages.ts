const omw = "components.SendOnMyWayMessage" as const;

export const messages = {
	sendOnMyWayMessageHeader: {
		id: `${omw}.sendOnMyWayMessageHeader`,
		defaultMessage: "Send on my way text",
	},
	sendOnMyWayMessageRecipientsHeader: {
		id: `${omw}.sendOnMyWayMessageRecipientsHeader`,
		defaultMessage: "Send to",
	},
	sendOnMyWayAssignedVehicleHeader: {
		id: `${omw}.sendOnMyWayAssignedVehicleHeader`,
		defaultMessage: "Arriving vehicle",
	},
	sendOnMyWayCallbackHeader: {
		id: `${omw}.sendOnMyWayCallbackHeader`,
		defaultMessage: "Callback number",
	},
	sendOnMyWayPersonalOption: {
		id: `${omw}.sendOnMyWayPersonalOption`,
		defaultMessage: "My number",
	},
	sendOnMyWayOfficeOption: {
		id: `${omw}.sendOnMyWayOfficeOption`,
		defaultMessage: "Office number",
	},
	sendOnMyWayMessageMinutesHeader: {
		id: `${omw}.sendOnMyWayMessageMinutesHeader`,
		defaultMessage: "Be there in (minutes)",
	},
	sendOnMyWayMessageMessageHeader: {
		id: `${omw}.sendOnMyWayMessageMessageHeader`,
		defaultMessage: "Message",
	},
	sendOnMyWayMessageButtonLabel: {
		id: `${omw}.sendOnMyWayMessageButtonLabel`,
		defaultMessage: "Send text",
	},
	sendOnMyWayMessageSuccess: {
		id: `${omw}.sendOnMyWayMessageSuccess`,
		defaultMessage: "Message sent",
	},
	sendSmsAlertErrorTitle: {
		id: `${omw}.sendSmsAlertErrorTitle`,
		defaultMessage: "Cannot send on my way message",
	},
	sendSmsAlertErrorDescription: {
		id: `${omw}.sendSmsAlertErrorDescription`,
		defaultMessage: "A phone number that receives text messages is required",
	},
};
