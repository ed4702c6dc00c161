import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.components.LoadingState";

export const messages = {
	loading: { id: `${id}.loading`, defaultMessage: "Loading" },
} satisfies Record<string, MessageDescriptor>;
