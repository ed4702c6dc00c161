import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.TransactionReceipt";

export const messages = {
	receiptError: { id: `${id}.receiptError`, defaultMessage: "Something went wrong" },
	tryAgain: { id: `${id}.tryAgain`, defaultMessage: "Please try again" },
} satisfies Record<string, MessageDescriptor>;
