import { dateInDays, instantInDays } from "../../core/dates";
import { idOf } from "../../core/records";
import type { Fields, Seed } from "../../core/types";
import { approvedApplication } from "./application";

const receivedCredit = (details: Fields) => ({ __typename: "ReceivedCredit", ...details });
const feePayment = (type: string) => ({
	__typename: "OutboundPayment",
	fee: { id: `fee-${type}`, type },
});

/** The transactions that are complete. */
const postedTransactions = (
	card: Fields,
): [daysAgo: number, hour: number, amount: number, details: Fields][] => {
	const cardPayment = (merchantName: string, isCashWithdrawal = false) => ({
		__typename: "ReceivedDebit",
		card,
		issuingAuthorization: { id: `authorization-${merchantName}`, merchantName, isCashWithdrawal },
	});
	return [
		[1, 11, -186.4, cardPayment("Treasure Valley Nursery")],
		[2, 16, 310.85, receivedCredit({ contactName: "Desmond Achebe", network: "ACH" })],
		[2, 12, -60, cardPayment("Boise Valley Credit Union", true)],
		[5, 9, -412.18, cardPayment("Gem State Equipment")],
		[6, 14, -8, feePayment("EXPRESS")],
		[
			6,
			14,
			-800,
			{
				__typename: "OutboundTransfer",
				bankName: "First Idaho Bank",
				bankLast4: "6789",
				isSameDay: true,
			},
		],
		[
			8,
			10,
			94.2,
			{
				__typename: "DebitReversal",
				receivedDebit: { id: "debit-fuel", ...cardPayment("Foothills Fuel") },
			},
		],
		[
			9,
			15,
			3992.55,
			receivedCredit({ contactName: "Whitford Estates", network: "US_DOMESTIC_WIRE" }),
		],
	];
};

const cards: [
	login: string,
	last4: string,
	status: string,
	shippingStatus: string,
	spendingLimit: number,
	interval: string,
	otherFields?: Fields,
][] = [
	["maya", "4242", "ACTIVE", "delivered", 1000, "DAILY", { dailyAtmLimitAmount: 300 }],
	["maya", "9023", "CANCELED", "delivered", 500, "DAILY"],
	["dana", "1881", "SENT", "pending", 250, "WEEKLY"],
	[
		"ben",
		"7316",
		"SENT",
		"shipped",
		400,
		"WEEKLY",
		{
			blockedSpendCategories: [{ key: "gambling" }, { key: "alcohol" }, { key: "entertainment" }],
			dailyAtmLimitAmount: 0,
		},
	],
	["tom", "5010", "FROZEN", "delivered", 3000, "MONTHLY", { dailyAtmLimitAmount: 500 }],
	["lucia", "2204", "LOCKED", "delivered", 250, "DAILY"],
	["flora", "6645", "INACTIVE", "delivered", 250, "DAILY"],
];

export const needs: Seed["needs"] = ["User"];

export const seed: Seed["seed"] = (db, { now, business }) => {
	// An empty business has not applied yet.
	if (business.settings.empty) return;
	db.create("MoneyApplication", approvedApplication);
	db.create(
		"MoneyManagementAccount",
		{
			accountNumber: "000123456789",
			routingNumber: "042000314",
			businessNameOnCard: "Greenfield Lawn",
			isPayoutAccount: true,
			opensAt: instantInDays(now, -200),
		},
		"greenfield",
	);
	db.create(
		"MoneyManagementPaymentMethod",
		{
			stripePaymentMethodId: "pm_test_bank_FirstIdahoBank_checking_6789",
			bankName: "First Idaho Bank",
			accountType: "checking",
			last4: "6789",
		},
		"First Idaho Bank",
	);

	const officeAddress = {
		address1: "1425 Harrison Boulevard",
		city: "Boise",
		state: "Idaho",
		zip: "83702",
		country: "United States",
	};
	for (const login of new Set(cards.map(([login]) => login))) {
		const { name } = db.getOrThrow("User", idOf("User", login));
		db.create(
			"CardHolder",
			{
				name: name.full,
				email: `${login}@greenfield.example`,
				status: "ACTIVE",
				userId: idOf("User", login),
				billingAddress: officeAddress,
			},
			login,
		);
	}
	for (const [
		login,
		last4,
		status,
		shippingStatus,
		spendingLimit,
		interval,
		otherFields,
	] of cards) {
		db.create(
			"Card",
			{
				cardHolderId: idOf("CardHolder", login),
				cardType: "physical",
				last4,
				issuedDate: dateInDays(now, -40),
				expMonth: 3,
				expYear: now.getFullYear() + 3,
				status,
				shippingStatus,
				eta: status === "SENT" && shippingStatus === "shipped" ? dateInDays(now, 4) : null,
				shippingAddress: officeAddress,
				cancellationDate: status === "CANCELED" ? dateInDays(now, -12) : null,
				spendingLimits: [{ amount: spendingLimit, interval }],
				blockedSpendCategories: [],
				...otherFields,
			},
			last4,
		);
	}

	let transactionCount = 0;
	const createTransaction = (
		status: string,
		statusUpdatedAt: string,
		amount: number,
		details: Fields,
	) => {
		transactionCount += 1;
		const name = `money ${transactionCount}`;
		db.create(
			"MoneyManagementTransaction",
			{
				amount,
				status,
				statusUpdatedAt,
				detailedTransaction: { id: idOf("Detail", name), ...details },
			},
			name,
		);
	};
	const card = db.getOrThrow("Card", idOf("Card", "4242"));
	createTransaction("OPENED", instantInDays(now, -1, 17), -500, {
		__typename: "OutboundTransfer",
		bankName: "First Idaho Bank",
		bankLast4: "6789",
		isSameDay: false,
	});
	createTransaction("OPENED", instantInDays(now, -1, 16), -64.37, {
		__typename: "IssuingAuthorization",
		merchantName: "Foothills Fuel",
		card,
	});
	for (const [daysAgo, hour, amount, details] of postedTransactions(card))
		createTransaction("POSTED", instantInDays(now, -daysAgo, hour), amount, details);
};
