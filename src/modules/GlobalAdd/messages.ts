import type { MessageDescriptor } from "react-intl";

const id = "modules.GlobalAdd";

export const messages = {
	addButtonContainerAccessibilityLabel: {
		id: `${id}.addButtonContainerAccessibilityLabel`,
		defaultMessage: "Add Button Container",
	},
	overlayAccessibilityLabel: {
		id: `${id}.overlayAccessibilityLabel`,
		defaultMessage: "Close quick create menu",
	},
	modalContentAccessibilityLabel: {
		id: `${id}.modalContentAccessibilityLabel`,
		defaultMessage: "Modal content",
	},
	quickCreateButtonAccessibilityLabel: {
		id: `${id}.components.QuickCreate.quickCreateButtonAccessibilityLabel`,
		defaultMessage: "Create {title}",
	},
	showQuickCreateMenuButtonAccessibilityLabel: {
		id: `${id}.components.AddButton.revealQuickCreateMenuButtonAccessibilityLabel`,
		defaultMessage: "Show quick create menu",
	},
	hideQuickCreateMenuButtonAccessibilityLabel: {
		id: `${id}.components.AddButton.hideQuickCreateMenuButtonAccessibilityLabel`,
		defaultMessage: "Hide quick create menu",
	},
	expense: { id: `${id}.expense`, defaultMessage: "Expense" },
	task: { id: `${id}.task`, defaultMessage: "Task" },
	invoice: { id: `${id}.invoice`, defaultMessage: "Invoice" },
	quote: { id: `${id}.quote`, defaultMessage: "Quote" },
	request: { id: `${id}.request`, defaultMessage: "Request" },
	client: { id: `${id}.client`, defaultMessage: "Client" },
	job: { id: `${id}.job`, defaultMessage: "Job" },
} satisfies Record<string, MessageDescriptor>;
