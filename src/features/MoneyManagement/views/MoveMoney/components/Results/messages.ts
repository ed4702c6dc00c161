import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.MoveMoney.components.MoveMoneySuccessStatus";

export const messages = {
	buttonLabel: { id: `${id}.buttonLabel`, defaultMessage: "Done" },
	sendAnother: { id: `${id}.sendAnother`, defaultMessage: "Send Another Transfer" },
} satisfies Record<string, MessageDescriptor>;
