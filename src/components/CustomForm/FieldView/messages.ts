import type { MessageDescriptor } from "react-intl";

const components = "components.CustomForm.components";
const id = `${components}.FieldView`;

export const messages = {
	emptyA11yValue: { id: `${id}.emptyA11yValue`, defaultMessage: "empty" },
	emptyValueText: { id: `${id}.emptyValueText`, defaultMessage: "—" },
	toggleOn: { id: `${id}.toggleOn`, defaultMessage: "Yes" },
	toggleOff: { id: `${id}.toggleOff`, defaultMessage: "No" },
	checkedA11yValue: {
		id: `${components}.CheckboxView.checkedA11yValue`,
		defaultMessage: "checked",
	},
	uncheckedA11yValue: {
		id: `${components}.CheckboxView.uncheckedA11yValue`,
		defaultMessage: "unchecked",
	},
	uploaded: {
		id: `${components}.AttachmentsView.uploaded`,
		defaultMessage: "{current} of {max} uploaded",
	},
} satisfies Record<string, MessageDescriptor>;
