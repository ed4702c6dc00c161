import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.MoneyWebViewModal";

export const messages = {
	updateError: { id: `${id}.updateError`, defaultMessage: "Something went wrong" },
} satisfies Record<string, MessageDescriptor>;
