import { instantInDays } from "../../core/dates";
import { idOf, type Records } from "../../core/records";
import type { Fields, Row } from "../../core/types";

const receivedCredit = (details: Fields) => ({ __typename: "ReceivedCredit", ...details });

const transferToBank = (isSameDay: boolean) => ({
	__typename: "OutboundTransfer",
	bankName: "First Idaho Bank",
	bankLast4: "6789",
	isSameDay,
});

interface SampleTransaction {
	daysAgo: number;
	hour: number;
	amount: number;
	/** Whether the money hasn't moved yet. */
	isPending?: boolean;
	details: Fields;
}

/** The account's transactions, of which some were made with this card. */
function sampleTransactions(card: Row): SampleTransaction[] {
	const cardPayment = (merchantName: string, isCashWithdrawal = false) => ({
		__typename: "ReceivedDebit",
		card,
		issuingAuthorization: { id: `authorization-${merchantName}`, merchantName, isCashWithdrawal },
	});
	return [
		{ daysAgo: 1, hour: 17, amount: -500, isPending: true, details: transferToBank(false) },
		{
			daysAgo: 1,
			hour: 16,
			amount: -64.37,
			isPending: true,
			details: { __typename: "IssuingAuthorization", merchantName: "Foothills Fuel", card },
		},
		{ daysAgo: 1, hour: 11, amount: -186.4, details: cardPayment("Treasure Valley Nursery") },
		{
			daysAgo: 2,
			hour: 16,
			amount: 310.85,
			details: receivedCredit({ contactName: "Desmond Achebe", network: "ACH" }),
		},
		{ daysAgo: 2, hour: 12, amount: -60, details: cardPayment("Boise Valley Credit Union", true) },
		{ daysAgo: 5, hour: 9, amount: -412.18, details: cardPayment("Gem State Equipment") },
		{
			daysAgo: 6,
			hour: 14,
			amount: -8,
			details: { __typename: "OutboundPayment", fee: { id: "fee-EXPRESS", type: "EXPRESS" } },
		},
		{ daysAgo: 6, hour: 14, amount: -800, details: transferToBank(true) },
		{
			daysAgo: 8,
			hour: 10,
			amount: 94.2,
			details: {
				__typename: "DebitReversal",
				receivedDebit: { id: "debit-fuel", ...cardPayment("Foothills Fuel") },
			},
		},
		{
			daysAgo: 9,
			hour: 15,
			amount: 3992.55,
			details: receivedCredit({ contactName: "Whitford Estates", network: "US_DOMESTIC_WIRE" }),
		},
	];
}

export function createSampleTransactions(db: Records, now: Date): void {
	const card = db.getOrThrow("Card", idOf("Card", "4242"));
	sampleTransactions(card).forEach((transaction, index) => {
		const { daysAgo, hour, amount, isPending, details } = transaction;
		const name = `money ${index + 1}`;
		db.create(
			"MoneyManagementTransaction",
			{
				amount,
				status: isPending ? "OPENED" : "POSTED",
				statusUpdatedAt: instantInDays(now, -daysAgo, hour),
				detailedTransaction: { id: idOf("Detail", name), ...details },
			},
			name,
		);
	});
}
