import type { MessageDescriptor } from "react-intl";

const view = "features.Experiment.POS.views.POSOnboarding" as const;

export const messages = {
	acceptPaymentsTitle: {
		id: `${view}.acceptPaymentsTitle`,
		defaultMessage: "Accept payments on site with just your phone",
	},
	customizeIndustryItemsTitle: {
		id: `${view}.customizeIndustryItemsTitle`,
		defaultMessage: "Easily customize with our prefilled industry items",
	},
	paymentsAndClientsTitle: {
		id: `${view}.paymentsAndClientsTitle`,
		defaultMessage: "Track your payments and build your client book",
	},
	slideNextButton: { id: `${view}.slideNextButton`, defaultMessage: "Next" },
	slideGetStartedButton: { id: `${view}.slideGetStartedButton`, defaultMessage: "Get started" },
	acceptPaymentsIOSImage: {
		id: `${view}.acceptPaymentsIOSImage`,
		defaultMessage: "Tap to Pay on iPhone",
	},
	acceptPaymentsAndroidImage: {
		id: `${view}.acceptPaymentsAndroidImage`,
		defaultMessage: "Tap to Pay on Android",
	},
	customizeIndustryItemsImage: {
		id: `${view}.customizeIndustryItemsImage`,
		defaultMessage: "A list of industry specific services",
	},
	paymentsAndClientsImage: {
		id: `${view}.paymentsAndClientsImage`,
		defaultMessage: "A selectable client list",
	},
} satisfies Record<string, MessageDescriptor>;
