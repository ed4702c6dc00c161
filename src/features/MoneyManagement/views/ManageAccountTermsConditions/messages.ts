/*
 * Defines the label that serves as the terms screen's title and as Footer's link to it.
 */
import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.ManageAccountTermsConditions";

export const messages = {
	termsAndConditions: { id: `${id}.termsAndConditions`, defaultMessage: "Terms & Conditions" },
} satisfies Record<string, MessageDescriptor>;
