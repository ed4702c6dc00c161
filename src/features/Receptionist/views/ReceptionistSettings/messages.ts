import type { MessageDescriptor } from "react-intl";

const id = "features.Receptionist.views.ReceptionistSettings.receptionist.settings.";

export const messages = {
	settingsTitle: { id: `${id}title`, defaultMessage: "Configure" },
	toggleHeader: { id: `${id}toggleHeader`, defaultMessage: "Receptionist used for:" },
	smsEnabled: { id: `${id}smsLabel`, defaultMessage: "Text messaging" },
	voiceEnabled: { id: `${id}voiceLabel`, defaultMessage: "Voice calls" },
	websiteChatEnabled: { id: `${id}websiteChatLabel`, defaultMessage: "Website chat" },
	updateError: {
		id: `${id}updateError`,
		defaultMessage: "Something went wrong updating settings. Please try again later.",
	},
	saving: { id: `${id}saving`, defaultMessage: "Saving" },
} satisfies Record<string, MessageDescriptor>;
