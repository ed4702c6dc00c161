import type { MessageDescriptor } from "react-intl";

const id = "features.More.views.SwitchFranchise";

export const messages = {
	switchFranchiseTitle: { id: `${id}.switchFranchiseTitle`, defaultMessage: "Account" },
	selectFranchiseHeading: {
		id: `${id}.selectFranchiseHeading`,
		defaultMessage: "Select franchise",
	},
	selectFranchiseText: { id: `${id}.selectFranchiseText`, defaultMessage: "Currently in" },
	switchTitle: { id: `${id}.switchTitle`, defaultMessage: "Switch to {name}?" },
	switchButton: { id: `${id}.switchButton`, defaultMessage: "Switch" },
	visitRunsOn: {
		id: `${id}.visitRunsOn`,
		defaultMessage:
			"Your timer for {name} has been running since {time}, and runs on. If you have finished there, stop it first.",
	},
	clockRunsOn: {
		id: `${id}.clockRunsOn`,
		defaultMessage:
			"Your clock has been running since {time}, and runs on. If you have finished, clock out first.",
	},
	successToast: { id: `${id}.successToast`, defaultMessage: "Franchise switched" },
	nowInTitle: { id: `${id}.nowInTitle`, defaultMessage: "You're now in {name}" },
	unknownPlace: {
		id: `${id}.unknownPlace`,
		defaultMessage:
			"Another franchise has the same name. Look at the clients before you change anything.",
	},
	errorBanner: {
		id: `${id}.errorBanner`,
		defaultMessage: "Error switching franchises, please try again.",
	},
} satisfies Record<string, MessageDescriptor>;
