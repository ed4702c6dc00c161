import type { MessageDescriptor } from "react-intl";

const view = "features.Experiment.POS.views.POSSettings.POSSettings" as const;

export const messages = {
	title: { id: `${view}.title`, defaultMessage: "Settings" },
	editProfile: { id: `${view}.editProfile`, defaultMessage: "Profile" },
	companyDetails: { id: `${view}.companyDetails`, defaultMessage: "Company Details" },
	productsAndServices: {
		id: `${view}.productsAndServices`,
		defaultMessage: "Products & Services",
	},
	support: { id: `${view}.support`, defaultMessage: "Support" },
} satisfies Record<string, MessageDescriptor>;
