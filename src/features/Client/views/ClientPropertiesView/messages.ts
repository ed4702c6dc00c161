import type { MessageDescriptor } from "react-intl";

const id = "features.Client.views.ClientPropertiesView";

export const messages = {
	addA11yLabel: { id: `${id}.addA11yLabel`, defaultMessage: "Add new property" },
	properties: { id: `${id}.propertiesTitle`, defaultMessage: "Properties" },
	editButton: { id: `${id}.editButton`, defaultMessage: "Edit" },
	taxRate: { id: `${id}.taxRateLabel`, defaultMessage: "Tax rate" },
	noProperties: {
		id: `${id}.noProperties`,
		defaultMessage: "The places where you work for this client will be here.",
	},
} satisfies Record<string, MessageDescriptor>;
