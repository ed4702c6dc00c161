import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.MoneyHome.components.TransactionList";

export const messages = {
	pendingTransactionsHeading: {
		id: `${id}.pendingTransactionsHeading`,
		defaultMessage: "Pending transactions",
	},
	postedTransactionsHeading: {
		id: `${id}.postedTransactionsHeading`,
		defaultMessage: "Posted transactions",
	},
	payoutTitle: { id: `${id}.payoutTitle`, defaultMessage: "Brisko Payouts" },
	ACHTransferSubtitle: { id: `${id}.ACHTransferSubtitle`, defaultMessage: "ACH transfer" },
	WireTransferSubtitle: { id: `${id}.WireTransferSubtitle`, defaultMessage: "Wire transfer" },
	IncomingCreditTitle: { id: `${id}.IncomingCreditTitle`, defaultMessage: "Incoming Credit" },
	OutboundTransferStandardSubtitle: {
		id: `${id}.OutboundTransferStandardSubtitle`,
		defaultMessage: "Standard ACH transfer",
	},
	OutboundTransferExpressSubtitle: {
		id: `${id}.OutboundTransferExpressSubtitle`,
		defaultMessage: "Express ACH transfer",
	},
	OutboundTransferTitle: {
		id: `${id}.OutboundTransferTitle`,
		defaultMessage: "Outbound ACH Payment",
	},
	OutgoingCreditTitle: { id: `${id}.OutgoingCreditTitle`, defaultMessage: "Outgoing Credit" },
	ATMWithdrawalTitle: { id: `${id}.ATMWithdrawalTitle`, defaultMessage: "ATM withdrawal" },
	DebitReversalTitle: { id: `${id}.DebitReversalTitle`, defaultMessage: "Won Dispute" },
	OutboundPaymentTitle: { id: `${id}.OutboundPaymentTitle`, defaultMessage: "Outbound Payment" },
	FeeTitle: { id: `${id}.FeeTitle`, defaultMessage: "Fee" },
	ExpressFeeTitle: { id: `${id}.ExpressFeeTitle`, defaultMessage: "Express ACH fee" },
	ReturnedACHFeeTitle: { id: `${id}.ReturnedACHFeeTitle`, defaultMessage: "Returned ACH fee" },
	ReplacementCardFeeTitle: {
		id: `${id}.ReplacementCardFeeTitle`,
		defaultMessage: "Replacement card",
	},
	LostDisputeFeeTitle: { id: `${id}.LostDisputeFeeTitle`, defaultMessage: "Lost dispute" },
	ForeignExchangeFeeTitle: {
		id: `${id}.ForeignExchangeFeeTitle`,
		defaultMessage: "Foreign exchange fee",
	},
	IncomingWireFeeTitle: { id: `${id}.IncomingWireFeeTitle`, defaultMessage: "Wire fee" },
	CrossBorderFeeTitle: { id: `${id}.CrossBorderFeeTitle`, defaultMessage: "Cross border fee" },
	cardText: { id: `${id}.cardText`, defaultMessage: "Card (•• {last4})" },
	listEmptyHeading: {
		id: `${id}.components.EmptyTransactionListContent.listEmptyHeading`,
		defaultMessage: "Your transactions will appear here.",
	},
	learnMorePayoutsLink: {
		id: `${id}.components.EmptyTransactionListContent.learnMorePayoutsLink`,
		defaultMessage: "Learn more",
	},
	fetchingMore: { id: `${id}.fetchingMore`, defaultMessage: "Loading more" },
} satisfies Record<string, MessageDescriptor>;
