import type { IntlShape } from "react-intl";
import { Network } from "@/graphql/enums";
import type { Transaction } from "../../transactions";
import { messages } from "./messages";

interface TransactionTexts {
	title?: string;
	subtitle?: string;
}

const feeTitleKeys: Partial<Record<string, keyof typeof messages>> = {
	EXPRESS: "ExpressFeeTitle",
	RETURNED_ACH: "ReturnedACHFeeTitle",
	LOST_DISPUTE: "LostDisputeFeeTitle",
	FOREIGN_EXCHANGE: "ForeignExchangeFeeTitle",
	INCOMING_WIRE: "IncomingWireFeeTitle",
	CROSS_BORDER: "CrossBorderFeeTitle",
	REPLACEMENT_CARD: "ReplacementCardFeeTitle",
};
/** The titles of transactions whose details don't provide one. */
const defaultTitleKeys: Partial<Record<string, keyof typeof messages>> = {
	ReceivedCredit: "IncomingCreditTitle",
	OutboundTransfer: "OutboundTransferTitle",
	IssuingAuthorization: "OutgoingCreditTitle",
	ReceivedDebit: "OutgoingCreditTitle",
	DebitReversal: "DebitReversalTitle",
	OutboundPayment: "OutboundPaymentTitle",
};

/** The texts of a transaction's row. */
export function getTransactionTexts(
	{ detailedTransactionType: type, detailedTransaction: details }: Transaction,
	formatMessage: IntlShape["formatMessage"],
): TransactionTexts {
	const getText = (key: keyof typeof messages) => formatMessage(messages[key]);
	const defaultTitleKey = defaultTitleKeys[type];
	const title = defaultTitleKey && getText(defaultTitleKey);
	const getCardText = (card: { last4?: string | null } | null | undefined) =>
		card?.last4 ? formatMessage(messages.cardText, { last4: card.last4 }) : undefined;

	switch (details?.__typename) {
		case "ReceivedCredit": {
			if (details.sourceType === "PAYOUT") return { title: getText("payoutTitle") };
			const { contactName, network } = details;
			if (contactName && network === Network.ACH)
				return { title: contactName, subtitle: getText("ACHTransferSubtitle") };
			if (contactName && network === Network.US_DOMESTIC_WIRE)
				return { title: contactName, subtitle: getText("WireTransferSubtitle") };
			return { title };
		}
		case "OutboundTransfer": {
			const { bankName, bankLast4, isSameDay } = details;
			if (!bankName || !bankLast4) return { title };
			return {
				title: `${bankName} ${bankLast4}`,
				subtitle: getText(
					isSameDay ? "OutboundTransferExpressSubtitle" : "OutboundTransferStandardSubtitle",
				),
			};
		}
		case "IssuingAuthorization":
			return { title: details.merchantName || title, subtitle: getCardText(details.card) };
		case "ReceivedDebit": {
			const { isCashWithdrawal, merchantName } = details.issuingAuthorization ?? {};
			const subtitle = getCardText(details.card);
			if (isCashWithdrawal) return { title: getText("ATMWithdrawalTitle"), subtitle };
			return merchantName ? { title: merchantName, subtitle } : { title };
		}
		case "DebitReversal": {
			const merchantName = details.receivedDebit?.issuingAuthorization?.merchantName;
			if (!merchantName) return { title };
			return { title: merchantName, subtitle: getCardText(details.receivedDebit?.card) };
		}
		case "OutboundPayment":
			return details.fee
				? { title: getText(feeTitleKeys[details.fee.type] ?? "FeeTitle") }
				: { title };
		default:
			return { title };
	}
}

/** An authorization only reserves money, so it has no receipt yet. */
export const hasReceipt = ({ detailedTransactionType }: Transaction) =>
	detailedTransactionType !== "IssuingAuthorization";
