import type { MessageDescriptor } from "react-intl";

const id =
	"features.MoneyManagement.views.CardDetails.components.DisplayBriskoMoneyCard.components";

export const messages = {
	processingLabel: { id: `${id}.processingLabel`, defaultMessage: "Processing" },
	onItsWayLabel: { id: `${id}.onItsWayLabel`, defaultMessage: "On its way" },
	activeLabel: { id: `${id}.activeLabel`, defaultMessage: "Active" },
	inactiveLabel: { id: `${id}.inactiveLabel`, defaultMessage: "Inactive" },
	frozenLabel: { id: `${id}.frozenLabel`, defaultMessage: "Frozen" },
	lockedLabel: { id: `${id}.lockedLabel`, defaultMessage: "Locked" },
	canceledLabel: { id: `${id}.canceledLabel`, defaultMessage: "Canceled" },
} satisfies Record<string, MessageDescriptor>;
