import type { MessageDescriptor } from "react-intl";

export const messages = {
	address: { id: "components.AddressOptions.address", defaultMessage: "Address" },
	getDirectionsText: {
		id: "components.AddressOptions.getDirectionsText",
		defaultMessage: "Open in {mapAppName}",
	},
	copiedAddress: {
		id: "components.AddressOptions.copiedAddress",
		defaultMessage: "Address copied",
	},
	addressOptionsSheetA11yHint: {
		id: "components.AddressOptions.addressOptionsSheetA11yHint",
		defaultMessage: "Tap to get directions, long press to copy",
	},
	saveMapAppPreferenceTitle: {
		id: "components.AddressOptions.saveMapAppPreferenceTitle",
		defaultMessage: "Always use {mapAppName}?",
	},
	saveMapAppPreferenceDescriptionLabel: {
		id: "components.AddressOptions.saveMapAppPreferenceDescriptionLabel",
		defaultMessage: "This selection will always be used to get directions to an address",
	},
	alwaysUseAlertOption: {
		id: "components.AddressOptions.alwaysUseAlertOption",
		defaultMessage: "Always use",
	},
	useOnceAlertOption: {
		id: "components.AddressOptions.useOnceAlertOption",
		defaultMessage: "Use once",
	},
	dontAskAgainAlertOption: {
		id: "components.AddressOptions.dontAskAgainAlertOption",
		defaultMessage: "Don't ask again",
	},
} satisfies Record<string, MessageDescriptor>;
