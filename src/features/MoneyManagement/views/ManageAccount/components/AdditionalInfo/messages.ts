import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.ManageAccount.components.AdditionalInfo";

export const messages = {
	atmWithdrawalTitle: { id: `${id}.atmWithdrawalTitle`, defaultMessage: "ATM withdrawals" },
	atmWithdrawalOverlayTitle: {
		id: `${id}.atmWithdrawalOverlayTitle`,
		defaultMessage: "ATM withdrawals",
	},
	atmWithdrawalInformation: {
		id: `${id}.atmWithdrawalInformation`,
		defaultMessage: "Take out cash with your spend card at any ATM that accepts Visa. ",
	},
	atmHyperlinkCopy: { id: `${id}.atmHyperlinkCopy`, defaultMessage: "Find an ATM" },
	atmDisclaimerCopy: {
		id: `${id}.atmDisclaimerCopy`,
		defaultMessage:
			"Up to {maxATMWithdrawalLimit} a day for each card. The ATM’s owner may charge a fee.",
	},
	viewCardsButton: { id: `${id}.viewCardsButton`, defaultMessage: "View cards" },
	supportTitle: { id: `${id}.supportTitle`, defaultMessage: "Support" },
	complaintsTitle: { id: `${id}.complaintsTitle`, defaultMessage: "Complaints" },
	complaintsMessage: {
		id: `${id}.complaintsMessage`,
		defaultMessage:
			"Something isn’t right with your account or a card? Tell us at {supportEmail}, and we will look into it.",
	},
} satisfies Record<string, MessageDescriptor>;
