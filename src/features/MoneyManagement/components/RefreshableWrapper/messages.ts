import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.components.RefreshableWrapper";

export const messages = {
	refreshing: { id: `${id}.refreshing`, defaultMessage: "Refreshing" },
} satisfies Record<string, MessageDescriptor>;
