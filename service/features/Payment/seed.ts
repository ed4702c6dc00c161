import { idOf } from "../../core/records";
import type { Seed } from "../../core/types";
import { paymentRecordType } from "./records";

export const needs = ["Invoice", "Quote"];

/** The last digits decide whether a charge succeeds. */
const cards: [client: string, brand: string, last4: string, monthsUntilExpiry: number][] = [
	["Harriet Bloom", "Visa", "4242", 20],
	["Harriet Bloom", "MasterCard", "4444", -2],
	["Desmond Achebe", "American Express", "0005", 31],
	["Desmond Achebe", "Visa", "0002", 14],
	["Sofia Lindgren", "Visa", "3155", 9],
	["Lily Whitford", "Discover", "1117", 27],
	["Grace Oyelaran", "MasterCard", "4444", 11],
];
const bankAccounts = [
	["Harriet Bloom", "Boise Valley Credit Union", "6789"],
	["Grace Oyelaran", "First Sawtooth Bank", "4210"],
] as const;

export const seed: Seed["seed"] = (db, { now, business }) => {
	if (business.settings.empty) return;
	const clientsWithCard = new Set<string>();
	for (const [client, brand, last4, monthsUntilExpiry] of cards) {
		const expiryDate = new Date(now.getFullYear(), now.getMonth() + monthsUntilExpiry, 1);
		const name = `${client} ${last4}`;
		db.create(
			"CreditCardPaymentMethod",
			{
				clientId: idOf("Client", client),
				uuid: `card-${name.toLowerCase().replaceAll(" ", "-")}`,
				brand,
				last4,
				expiryMonth: expiryDate.getMonth() + 1,
				expiryYear: expiryDate.getFullYear(),
				fingerprint: `${brand} ${last4}`,
				defaultMethod: !clientsWithCard.has(client),
			},
			name,
		);
		clientsWithCard.add(client);
	}
	for (const [client, bankName, last4] of bankAccounts)
		db.create(
			"BankAccountPaymentMethod",
			{
				clientId: idOf("Client", client),
				uuid: `account-${last4}`,
				bankName,
				last4,
				defaultMethod: false,
			},
			`${client} ${last4}`,
		);

	// Sets the type of the sample payments, by how they were paid.
	for (const record of db.all("PaymentRecord")) {
		const isCard = record.paymentType === "BRISKO_PAYMENTS";
		const isRefund = record.adjustmentType === "REFUND";
		db.update(record, {
			answeredAs:
				isCard && isRefund
					? "BriskoPaymentsRefundPaymentRecord"
					: paymentRecordType(record.paymentType),
			paymentOrigin: record.paymentOrigin ?? (isCard ? "CLIENT_ONLINE_ORIGIN" : "API_ORIGIN"),
			...(isCard && !isRefund && { brand: "Visa", lastDigits: "4242", expiry: "8/2028" }),
		});
	}
};
