import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.components.ErrorStatus";

export const messages = {
	buttonLabel: { id: `${id}.buttonLabel`, defaultMessage: "Try Again" },
} satisfies Record<string, MessageDescriptor>;
