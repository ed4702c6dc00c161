import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.BriskoMoneyLoading";

export const messages = {
	pageTitle: { id: `${id}.pageTitle`, defaultMessage: "Money" },
} satisfies Record<string, MessageDescriptor>;
