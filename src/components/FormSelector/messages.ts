/*
 * Holds the default text for an empty list of forms.
 */
import type { MessageDescriptor } from "react-intl";

export const messages = {
	noForms: {
		id: "components.FormSelector.noForms",
		defaultMessage: "Your business has no forms yet",
	},
} satisfies Record<string, MessageDescriptor>;
