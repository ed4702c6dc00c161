import { defineMessages } from "react-intl";

const id = "features.More.views.SwitchFranchise";

export const messages = defineMessages({
	switchFranchiseTitle: { id: `${id}.switchFranchiseTitle`, defaultMessage: "Account" },
	selectFranchiseHeading: {
		id: `${id}.selectFranchiseHeading`,
		defaultMessage: "Select franchise",
	},
	selectFranchiseText: { id: `${id}.selectFranchiseText`, defaultMessage: "Currently in" },
	successToast: { id: `${id}.successToast`, defaultMessage: "Franchise switched" },
	errorBanner: {
		id: `${id}.errorBanner`,
		defaultMessage: "Error switching franchises, please try again.",
	},
});
