import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.MoveMoney.components.MoveMoneySelectACHSubmissionType";

export const messages = {
	primaryButtonLabel: { id: `${id}.primaryButtonLabel`, defaultMessage: "Continue" },
	standardACHRadioTitle: {
		id: `${id}.standardACHRadioTitle`,
		defaultMessage: "Standard ACH transfer",
	},
	standardACHRadioMessage: {
		id: `${id}.standardACHRadioMessage`,
		defaultMessage: "Estimated to arrive within two business days",
	},
	expressACHRadioTitle: {
		id: `${id}.expressACHRadioTitle`,
		defaultMessage: "Express ACH transfer",
	},
	expressACHRadioMessage: {
		id: `${id}.expressACHRadioMessage`,
		defaultMessage: "Guaranteed to arrive by next business day or sooner",
	},
	expressFee: { id: `${id}.expressFee`, defaultMessage: "{expressFeePercentage}% fee" },
} satisfies Record<string, MessageDescriptor>;
