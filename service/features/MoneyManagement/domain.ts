import { businessAccountOf } from "../../core/account";
import { dayOf } from "../../core/dates";
import { UserError } from "../../core/errors";
import { selectRecords } from "../../core/page";
import type { Context, Domain, Row } from "../../core/types";
import { payoutStatusOf } from "../BriskoPayments/account";
import { rest as applicationPaths, moneyApplicationOf, newOnboarding } from "./application";
import { activateCard, rest as cardPaths, changeCard, issueCard } from "./cards";
import { spendingCategories } from "./spendingCategories";

export const rest: Domain["rest"] = { ...applicationPaths, ...cardPaths };

const FEATURES = [
	"card_issuing",
	"financial_addresses.aba",
	"outbound_transfers.ach",
	"outbound_transfers.ach.same_day",
	"outbound_payments.ach",
	"outbound_payments.ach.same_day",
	"intra_stripe_flows",
	"deposit_insurance",
];
const LIMITS = { sameDay: 5000, standard: 20_000 };
/** How long the processor checks a new application. */
const REVIEW_MS = 8000;

const cents = (amount: number) => Math.round(amount * 100) / 100;

/** Only the owner may see or change the business's money. */
function owned({ me }: Context): void {
	if (!me.isAccountOwner) throw new UserError([], "Only the account owner can do this");
}

/** Transfers and new cards need a recent two-factor authentication. */
function proved(context: Context): void {
	owned(context);
	if (context.claims.two_factor) return;
	const path = context.me.contactInfo?.verifiedPhone
		? "two_factor_auth_verification"
		: "two_factor_auth";
	throw new UserError(path, "Confirm that it is you");
}

const accountOf = ({ db, me }: Context): Row | undefined =>
	me.isAccountOwner ? db.all("MoneyManagementAccount").at(-1) : undefined;

/** The account's transactions, and the payouts of card payments that have arrived there. */
function transactionsOf(context: Context): Row[] {
	const { db, now } = context;
	const account = accountOf(context);
	if (!account) return [];
	const payouts = db
		.where("PayoutRecord", "moneyAccountId", account.id)
		.filter((payout) => payoutStatusOf(payout, now) === "PAID")
		.map(({ id, grossAmount, arrivalDate }) => ({
			__typename: "MoneyManagementTransaction",
			id,
			amount: grossAmount / 100,
			status: "POSTED",
			statusUpdatedAt: arrivalDate,
			detailedTransaction: { __typename: "ReceivedCredit", id, sourceType: "PAYOUT" },
		}));
	return [...db.all("MoneyManagementTransaction"), ...payouts];
}

const inForce = (context: Context) =>
	transactionsOf(context).filter(({ status }) => status !== "VOID");

function sentToday(isSameDay: boolean, context: Context): number {
	const today = dayOf(context.now).start;
	const sent = inForce(context).filter(
		({ detailedTransaction: transfer, statusUpdatedAt }) =>
			transfer.__typename === "OutboundTransfer" &&
			transfer.isSameDay === isSameDay &&
			statusUpdatedAt >= today,
	);
	return sent.reduce((sum, { amount }) => sum - amount, 0);
}

export const fields: Domain["fields"] = {
	BriskoPaymentsManagedAccount: {
		id: (_, _args, { db }) => businessAccountOf(db).id,
		companyName: (_, _args, { db }) => businessAccountOf(db).name,
		address: (_, _args, { db }) => {
			const { street1: street, ...address } = businessAccountOf(db).companyDetails;
			return { ...address, street };
		},
		capabilities: (_, _args, context) => moneyApplicationOf(context).capabilities,
		informationDueNow: (_, _args, context) => moneyApplicationOf(context).informationDueNow,
		informationDueLater: () => [],
	},
	MoneyManagementAccount: {
		activeFeatures: ({ opensAt }, _args, { now }) =>
			opensAt && opensAt <= now.toISOString() ? FEATURES : FEATURES.slice(0, 2),
		availableBalance: ({ openingBalance = 0 }, _args, context) =>
			cents(inForce(context).reduce((sum, { amount }) => sum + amount, openingBalance)),
		balanceOutboundPending: (_, _args, context) =>
			cents(
				inForce(context).reduce(
					(sum, { amount, status }) => (status === "OPENED" && amount < 0 ? sum - amount : sum),
					0,
				),
			),
		dailySameDayAchLimitAvailable: (_, _args, context) =>
			cents(LIMITS.sameDay - sentToday(true, context)),
		dailyStandardAchLimitAvailable: (_, _args, context) =>
			cents(LIMITS.standard - sentToday(false, context)),
		sameDayTransferFee: () => 1,
		hasActivatedCard: (_, _args, { db }) =>
			db.all("Card").some(({ status }) => status === "ACTIVE"),
		cardMaxSpendingLimit: () => [{ amount: 5000, interval: "DAILY" }],
		spendingCategoriesByMostFrequent: (account) =>
			account.spendingCategoriesByMostFrequent ?? spendingCategories,
	},
	MoneyManagementTransaction: {
		detailedTransactionType: ({ detailedTransaction }) => detailedTransaction.__typename,
		hostedRegulatoryReceiptUrl: ({ id }, _args, { headers }) =>
			`http://${headers.host}/api/money_receipts/${encodeURIComponent(id)}`,
	},
};

export const filters: Domain["filters"] = {
	MoneyManagementTransaction: { active: ({ status }, wanted) => !wanted || status !== "VOID" },
};

export const sorts: Domain["sorts"] = {
	MoneyManagementTransaction: {
		TRANSACTION_STATUS: ({ status }) => status,
		TRANSACTION_STATUS_UPDATED_AT: ({ statusUpdatedAt }) => statusUpdatedAt,
	},
};

export const query: Domain["query"] = {
	moneyManagementAccount: (_, context) => accountOf(context),
	moneyManagementTransactions: (args, context) =>
		selectRecords(transactionsOf(context), args, context),
	moneyManagementTransaction: ({ id }, context) =>
		transactionsOf(context).find((transaction) => transaction.id === id),
	moneyManagementUsersEligibleForCards: (_, { db, me }) =>
		me.isAccountOwner ? db.all("User").filter(({ status }) => status === "ACTIVATED") : [],
	moneyManagementCard: ({ id }, { db, me }) =>
		me.isAccountOwner ? db.getOrThrow("Card", id) : null,
	moneyManagementCardHolderCards: ({ filter }, { db, me }) =>
		db
			.where("CardHolder", "userId", me.id)
			.flatMap((holder) => db.where("Card", "cardHolderId", holder.id))
			.filter(({ status }) => !filter?.status || status === filter.status),
};

export const mutation: Domain["mutation"] = {
	moneyManagementSplitValueSave: () => ({}),
	moneyManagementSetupStripeOnboarding: (_, context) => {
		owned(context);
		return { onboardingSetup: newOnboarding(context) };
	},
	updateBriskoPaymentsManagedAccountCachedData: (_, context) => {
		owned(context);
		return {
			managedAccount: context.db
				.all("Account")
				.slice(0, 1)
				.map(() => ({}))[0],
		};
	},
	/** Calling this twice creates two accounts. */
	moneyManagementCreateAccount: (_, context) => {
		owned(context);
		context.db.create("MoneyManagementAccount", {
			accountNumber: "000123456789",
			routingNumber: "042000314",
			businessNameOnCard: null,
			isPayoutAccount: false,
		});
	},
	moneyManagementAccountUpdate: ({ input }, context) => {
		owned(context);
		const account = accountOf(context);
		if (!account) throw new UserError([], "There is no money account");
		return { account: context.db.update(account, input) };
	},
	moneyManagementCreateCardHolderAndIssueCard: ({ input }, context) => {
		proved(context);
		issueCard(input, context);
		const account = accountOf(context);
		if (account && !account.opensAt)
			context.db.update(account, {
				opensAt: new Date(+context.now + REVIEW_MS).toISOString(),
			});
	},
	moneyManagementCardUpdate: ({ input }, context) => {
		owned(context);
		return { card: changeCard(input, context) };
	},
	moneyManagementUpdateCardStatus: ({ input: { cardId, status } }, context) => {
		owned(context);
		const card = context.db.getOrThrow("Card", cardId);
		if (!["ACTIVE", "FROZEN"].includes(card.status) || !["ACTIVE", "FROZEN"].includes(status))
			throw new UserError("status", "This card can't be frozen or unfrozen");
		return { card: context.db.update(card, { status }) };
	},
	moneyManagementCardActivate: ({ input }, context) => ({ card: activateCard(input, context) }),
	moneyManagementFetchLatestAccount: (_, context) => {
		owned(context);
		return { account: accountOf(context) };
	},
	moneyManagementCreateStripeSetupIntent: (_, context) => {
		proved(context);
		const { me } = context;
		return {
			clientSecret: "seti_test_secret",
			email: me.email?.raw,
			accountHolderName: businessAccountOf(context.db).name,
		};
	},
	/** The id contains the bank that was chosen in the browser. */
	moneyManagementSavePaymentMethod: ({ input: { stripePaymentMethodId } }, context) => {
		owned(context);
		const [, , , bank = "", accountType, last4] = stripePaymentMethodId.split("_");
		const bankName = bank.replace(/(?<=[a-z])(?=[A-Z])/g, " ");
		return {
			paymentMethod: context.db.create("MoneyManagementPaymentMethod", {
				stripePaymentMethodId,
				bankName,
				accountType,
				last4,
			}),
		};
	},
	moneyManagementInitiateOutboundTransfer: ({ input }, context) => {
		proved(context);
		const { db, now } = context;
		const bank = db
			.all("MoneyManagementPaymentMethod")
			.find((one) => one.stripePaymentMethodId === input.destinationStripePaymentMethodId);
		if (!bank) throw new UserError("destinationStripePaymentMethodId", "Choose a bank account");
		const statusUpdatedAt = now.toISOString();
		const book = (amount: number, detailedTransaction: object) => {
			const id = `money-${db.all("MoneyManagementTransaction").length}`;
			db.create("MoneyManagementTransaction", {
				amount,
				status: "OPENED",
				statusUpdatedAt,
				detailedTransaction: { id, ...detailedTransaction },
			});
		};
		const outboundTransfer = {
			__typename: "OutboundTransfer",
			bankName: bank.bankName,
			bankLast4: bank.last4,
			isSameDay: input.sameDayAch,
			description: input.description,
		};
		book(-input.amount, outboundTransfer);
		if (input.sameDayAch) {
			const amount = -cents(input.amount / 100);
			const fee = { id: "express-fee", type: "EXPRESS" };
			book(amount, { __typename: "OutboundPayment", amount, fee });
		}
		return { outboundTransfer };
	},
};
