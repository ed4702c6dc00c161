/*
 * Defines the header's texts with ids and English defaults.
 */
import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.MoneyHome.components.MoneyHomeHeader";

/**
 * The pending amount is inserted as formatted currency, so the text needs no symbol of its own.
 */
export const messages = {
	pendingAmount: { id: `${id}.pendingAmount`, defaultMessage: "{amount} Pending" },
	cardOnTheWay: { id: `${id}.cardOnTheWay`, defaultMessage: "Your card is on the way!" },
	onceReceived: {
		id: `${id}.onceReceived`,
		defaultMessage:
			"Once received, activate your card to start receiving your Brisko Payments payouts to this account.",
	},
} satisfies Record<string, MessageDescriptor>;
