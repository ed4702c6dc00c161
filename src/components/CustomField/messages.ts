import type { MessageDescriptor } from "react-intl";

export const messages = {
	length: { id: "components.CustomField.CustomFieldEdit.length", defaultMessage: "Length" },
	width: { id: "components.CustomField.CustomFieldEdit.width", defaultMessage: "Width" },
	someCustomFieldsAreNotEditable: {
		id: "components.CustomField.CustomFieldEdit.someCustomFieldsAreReadOnly",
		defaultMessage: "Some {appName} custom fields are not editable",
	},
	allCustomFieldsAreNotEditable: {
		id: "components.CustomField.CustomFieldEdit.allCustomFieldsAreReadOnly",
		defaultMessage: "{appName} custom fields are not editable",
	},
	true: { id: "components.CustomField.CustomFieldDisplay.true", defaultMessage: "Yes" },
	false: { id: "components.CustomField.CustomFieldDisplay.false", defaultMessage: "No" },
	urlCopiedSuccessfullyMessage: {
		id: "components.CustomField.CustomFieldDisplay.urlCopiedSuccessfullyMessage",
		defaultMessage: "URL copied",
	},
} satisfies Record<string, MessageDescriptor>;
