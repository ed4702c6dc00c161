import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.MoveMoney.components.TransferDetails";

export const messages = {
	expressTransferFeeLabel: {
		id: `${id}.expressTransferFeeLabel`,
		defaultMessage: "Express transfer fee",
	},
	moveFromLabel: { id: `${id}.moveFromLabel`, defaultMessage: "From" },
	moveToLabel: { id: `${id}.moveToLabel`, defaultMessage: "To" },
	spendAccount: { id: `${id}.spendAccount`, defaultMessage: "Spend Account" },
	description: { id: `${id}.description`, defaultMessage: "Description" },
} satisfies Record<string, MessageDescriptor>;
