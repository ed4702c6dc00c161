const id = "components.ClientContactDetailsCard";

export const messages = {
	contactDetailsCardA11YLabel: {
		id: `${id}.contactDetailsCardA11YLabel`,
		defaultMessage: "Client contact details card",
	},
	contactDetailsCardTitle: {
		id: `${id}.contactDetailsCardTitle`,
		defaultMessage: "Contact details",
	},
	primaryPhoneNumberA11yLabel: {
		id: `${id}.primaryPhoneNumberA11yLabel`,
		defaultMessage: "Primary Phone Number",
	},
	primaryEmailA11yLabel: { id: `${id}.primaryEmailA11yLabel`, defaultMessage: "Primary Email" },
	copiedEmail: { id: `${id}.copiedEmail`, defaultMessage: "Email copied" },
	singlePhoneLabel: { id: `${id}.singlePhoneLabel`, defaultMessage: "Phone" },
	copiedNumber: { id: `${id}.copiedNumber`, defaultMessage: "Number copied" },
	singleEmailLabel: { id: `${id}.singleEmailLabel`, defaultMessage: "Email" },
	contactDetailOptionsA11yHint: {
		id: `${id}.contactDetailOptionsA11yHint`,
		defaultMessage: "Tap to open options, long press to copy",
	},
};
