import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.SignUpAddressConfirmation";

export const messages = {
	pageTitle: { id: `${id}.pageTitle`, defaultMessage: "Money" },
	errorTitle: { id: `${id}.errorTitle`, defaultMessage: "Something went wrong" },
	errorMessage: { id: `${id}.errorMessage`, defaultMessage: "Please try again" },
} satisfies Record<string, MessageDescriptor>;
