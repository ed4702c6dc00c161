import type { MessageDescriptor } from "react-intl";

export const messages = {
	smsPhoneOption: {
		id: "components.ContactOptionsSheets.PhoneOptionsSheet.smsPhoneOption",
		defaultMessage: "Text {type}\n{phoneNumber}",
	},
	callPhoneOption: {
		id: "components.ContactOptionsSheets.PhoneOptionsSheet.callPhoneOption",
		defaultMessage: "Call {type}\n{phoneNumber}",
	},
	copyPhoneOption: {
		id: "components.ContactOptionsSheets.PhoneOptionsSheet.copyPhoneOption",
		defaultMessage: "Copy {type}\n{phoneNumber}",
	},
	copiedPhone: {
		id: "components.ContactOptionsSheets.PhoneOptionsSheet.copiedPhone",
		defaultMessage: "Number copied",
	},
	sendEmailOption: {
		id: "components.ContactOptionsSheets.EmailOptionsSheet.sendEmailOption",
		defaultMessage: "Email {type}\n{emailAddress}",
	},
	copyEmailOption: {
		id: "components.ContactOptionsSheets.EmailOptionsSheet.copyEmailOption",
		defaultMessage: "Copy {type}\n{emailAddress}",
	},
	copiedEmail: {
		id: "components.ContactOptionsSheets.EmailOptionsSheet.copiedEmail",
		defaultMessage: "Email copied",
	},
} satisfies Record<string, MessageDescriptor>;
