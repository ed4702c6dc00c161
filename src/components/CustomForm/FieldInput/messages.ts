import type { MessageDescriptor } from "react-intl";

const id = "components.CustomForm.components.FieldInput";

export const messages = {
	selectPlaceholder: { id: `${id}.selectPlaceholder`, defaultMessage: "Select..." },
	requiredFieldPlaceholder: {
		id: `${id}.requiredFieldPlaceholder`,
		defaultMessage: "Answer is required",
	},
	required: { id: `${id}.required`, defaultMessage: "Required" },
} satisfies Record<string, MessageDescriptor>;
