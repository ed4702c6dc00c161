import { dateInDays } from "../../core/dates";
import { idOf, type Records } from "../../core/records";
import type { Fields } from "../../core/types";

interface SampleCard {
	login: string;
	last4: string;
	status: string;
	shippingStatus: string;
	spendingLimit: { amount: number; interval: string };
	otherFields?: Fields;
}

const sampleCards: SampleCard[] = [
	{
		login: "maya",
		last4: "4242",
		status: "ACTIVE",
		shippingStatus: "delivered",
		spendingLimit: { amount: 1000, interval: "DAILY" },
		otherFields: { dailyAtmLimitAmount: 300 },
	},
	{
		login: "maya",
		last4: "9023",
		status: "CANCELED",
		shippingStatus: "delivered",
		spendingLimit: { amount: 500, interval: "DAILY" },
	},
	{
		login: "dana",
		last4: "1881",
		status: "SENT",
		shippingStatus: "pending",
		spendingLimit: { amount: 250, interval: "WEEKLY" },
	},
	{
		login: "ben",
		last4: "7316",
		status: "SENT",
		shippingStatus: "shipped",
		spendingLimit: { amount: 400, interval: "WEEKLY" },
		otherFields: {
			blockedSpendCategories: [{ key: "gambling" }, { key: "alcohol" }, { key: "entertainment" }],
			dailyAtmLimitAmount: 0,
		},
	},
	{
		login: "tom",
		last4: "5010",
		status: "FROZEN",
		shippingStatus: "delivered",
		spendingLimit: { amount: 3000, interval: "MONTHLY" },
		otherFields: { dailyAtmLimitAmount: 500 },
	},
	{
		login: "lucia",
		last4: "2204",
		status: "LOCKED",
		shippingStatus: "delivered",
		spendingLimit: { amount: 250, interval: "DAILY" },
	},
	{
		login: "flora",
		last4: "6645",
		status: "INACTIVE",
		shippingStatus: "delivered",
		spendingLimit: { amount: 250, interval: "DAILY" },
	},
];

const officeAddress = {
	address1: "1425 Harrison Boulevard",
	city: "Boise",
	state: "Idaho",
	zip: "83702",
	country: "United States",
};

/** Creates the cards and their holders, who may have several. */
export function createSampleCards(db: Records, now: Date): void {
	for (const login of new Set(sampleCards.map((card) => card.login))) {
		const user = db.getOrThrow("User", idOf("User", login));
		db.create(
			"CardHolder",
			{
				name: user.name.full,
				email: `${login}@greenfield.example`,
				status: "ACTIVE",
				userId: user.id,
				billingAddress: officeAddress,
			},
			login,
		);
	}
	for (const { login, last4, status, shippingStatus, spendingLimit, otherFields } of sampleCards)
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
				eta: shippingStatus === "shipped" ? dateInDays(now, 4) : null,
				shippingAddress: officeAddress,
				cancellationDate: status === "CANCELED" ? dateInDays(now, -12) : null,
				spendingLimits: [spendingLimit],
				blockedSpendCategories: [],
				...otherFields,
			},
			last4,
		);
}
