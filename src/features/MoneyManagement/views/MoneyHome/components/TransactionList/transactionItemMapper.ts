import type { IntlShape } from "react-intl";
import { Network } from "@/graphql/enums";
import type { Transaction } from "../../transactions";
import { messages } from "./messages";

interface Words {
	title?: string;
	subtitle?: string;
}

const fees: Partial<Record<string, keyof typeof messages>> = {
	EXPRESS: "ExpressFeeTitle",
	RETURNED_ACH: "ReturnedACHFeeTitle",
	LOST_DISPUTE: "LostDisputeFeeTitle",
	FOREIGN_EXCHANGE: "ForeignExchangeFeeTitle",
	INCOMING_WIRE: "IncomingWireFeeTitle",
	CROSS_BORDER: "CrossBorderFeeTitle",
	REPLACEMENT_CARD: "ReplacementCardFeeTitle",
};
/** The titles of transactions whose details don't provide one. */
const fallbacks: Partial<Record<string, keyof typeof messages>> = {
	ReceivedCredit: "IncomingCreditTitle",
	OutboundTransfer: "OutboundTransferTitle",
	IssuingAuthorization: "OutgoingCreditTitle",
	ReceivedDebit: "OutgoingCreditTitle",
	DebitReversal: "DebitReversalTitle",
	OutboundPayment: "OutboundPaymentTitle",
};

/** The texts of a transaction's row. */
export function wordsOf(
	{ detailedTransactionType: type, detailedTransaction: details }: Transaction,
	formatMessage: IntlShape["formatMessage"],
): Words {
	const text = (key: keyof typeof messages) => formatMessage(messages[key]);
	const fallback = fallbacks[type];
	const title = fallback && text(fallback);
	const cardText = (card: { last4?: string | null } | null | undefined) =>
		card?.last4 ? formatMessage(messages.cardText, { last4: card.last4 }) : undefined;

	switch (details?.__typename) {
		case "ReceivedCredit": {
			if (details.sourceType === "PAYOUT") return { title: text("payoutTitle") };
			const by =
				details.network === Network.ACH
					? "ACHTransferSubtitle"
					: details.network === Network.US_DOMESTIC_WIRE && "WireTransferSubtitle";
			return details.contactName && by
				? { title: details.contactName, subtitle: text(by) }
				: { title };
		}
		case "OutboundTransfer": {
			const { bankName, bankLast4, isSameDay } = details;
			if (!bankName || !bankLast4) return { title };
			return {
				title: `${bankName} ${bankLast4}`,
				subtitle: text(
					isSameDay ? "OutboundTransferExpressSubtitle" : "OutboundTransferStandardSubtitle",
				),
			};
		}
		case "IssuingAuthorization":
			return { title: details.merchantName || title, subtitle: cardText(details.card) };
		case "ReceivedDebit": {
			const { isCashWithdrawal, merchantName } = details.issuingAuthorization ?? {};
			const subtitle = cardText(details.card);
			if (isCashWithdrawal) return { title: text("ATMWithdrawalTitle"), subtitle };
			return merchantName ? { title: merchantName, subtitle } : { title };
		}
		case "DebitReversal": {
			const merchantName = details.receivedDebit?.issuingAuthorization?.merchantName;
			if (!merchantName) return { title };
			return { title: merchantName, subtitle: cardText(details.receivedDebit?.card) };
		}
		case "OutboundPayment":
			return details.fee ? { title: text(fees[details.fee.type] ?? "FeeTitle") } : { title };
		default:
			return { title };
	}
}

/** An authorization only reserves money, so it has no receipt yet. */
export const hasReceipt = ({ detailedTransactionType }: Transaction) =>
	detailedTransactionType !== "IssuingAuthorization";
