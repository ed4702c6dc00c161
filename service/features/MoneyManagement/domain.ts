import { businessAccountOf } from "../../core/account";
import { UserError } from "../../core/errors";
import { selectRecords } from "../../core/select";
import type { Domain } from "../../core/types";
import { bankNameFromId } from "../BriskoPayments/account";
import { requireOwner, requireOwnerWithTwoFactor } from "../TwoFactorAuthentication/requireOwner";
import { rest as applicationRest, moneyApplicationOf, newOnboarding } from "./application";
import { activateCard, rest as cardRest, changeCard, issueCard } from "./cards";
import { spendingCategories } from "./spendingCategories";
import {
	availableBalance,
	moneyAccountOf,
	pendingOutboundAmount,
	remainingTransferLimit,
	transactionsOf,
	transferToBank,
} from "./transactions";

export const rest: Domain["rest"] = { ...applicationRest, ...cardRest };

/** What a new account can do while the processor still checks the application. */
const FEATURES_UNDER_REVIEW = ["card_issuing", "financial_addresses.aba"];
const ALL_FEATURES = [
	...FEATURES_UNDER_REVIEW,
	"outbound_transfers.ach",
	"outbound_transfers.ach.same_day",
	"outbound_payments.ach",
	"outbound_payments.ach.same_day",
	"intra_stripe_flows",
	"deposit_insurance",
];
/** How long the processor checks a new application. */
const REVIEW_MS = 8000;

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
		activeFeatures: ({ opensAt }, _args, { now }) => {
			const isOpen = opensAt && opensAt <= now.toISOString();
			return isOpen ? ALL_FEATURES : FEATURES_UNDER_REVIEW;
		},
		availableBalance: ({ openingBalance = 0 }, _args, context) =>
			availableBalance(openingBalance, context),
		balanceOutboundPending: (_, _args, context) => pendingOutboundAmount(context),
		dailySameDayAchLimitAvailable: (_, _args, context) =>
			remainingTransferLimit("sameDay", context),
		dailyStandardAchLimitAvailable: (_, _args, context) =>
			remainingTransferLimit("standard", context),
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
	MoneyManagementTransaction: {
		active: ({ status }, isActiveOnly) => !isActiveOnly || status !== "VOID",
	},
};

export const sorts: Domain["sorts"] = {
	MoneyManagementTransaction: {
		TRANSACTION_STATUS: ({ status }) => status,
		TRANSACTION_STATUS_UPDATED_AT: ({ statusUpdatedAt }) => statusUpdatedAt,
	},
};

export const query: Domain["query"] = {
	moneyManagementAccount: (_, context) => moneyAccountOf(context),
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
		requireOwner(context);
		return { onboardingSetup: newOnboarding(context) };
	},
	updateBriskoPaymentsManagedAccountCachedData: (_, context) => {
		requireOwner(context);
		// All fields of the managed account are computed.
		return { managedAccount: {} };
	},
	/** Calling this twice creates two accounts. */
	moneyManagementCreateAccount: (_, context) => {
		requireOwner(context);
		context.db.create("MoneyManagementAccount", {
			accountNumber: "000123456789",
			routingNumber: "042000314",
			businessNameOnCard: null,
			isPayoutAccount: false,
		});
	},
	moneyManagementAccountUpdate: ({ input }, context) => {
		requireOwner(context);
		const account = moneyAccountOf(context);
		if (!account) throw new UserError([], "There is no money account");
		return { account: context.db.update(account, input) };
	},
	moneyManagementCreateCardHolderAndIssueCard: ({ input }, context) => {
		requireOwnerWithTwoFactor(context);
		issueCard(input, context);
		const account = moneyAccountOf(context);
		if (!account || account.opensAt) return;
		const opensAt = new Date(+context.now + REVIEW_MS).toISOString();
		context.db.update(account, { opensAt });
	},
	moneyManagementCardUpdate: ({ input }, context) => {
		requireOwner(context);
		return { card: changeCard(input, context) };
	},
	moneyManagementUpdateCardStatus: ({ input: { cardId, status } }, context) => {
		requireOwner(context);
		const card = context.db.getOrThrow("Card", cardId);
		const canBeFrozen = card.status === "ACTIVE" || card.status === "FROZEN";
		const isSupportedStatus = status === "ACTIVE" || status === "FROZEN";
		if (!canBeFrozen || !isSupportedStatus)
			throw new UserError("status", "This card can't be frozen or unfrozen");
		return { card: context.db.update(card, { status }) };
	},
	moneyManagementCardActivate: ({ input }, context) => ({ card: activateCard(input, context) }),
	moneyManagementFetchLatestAccount: (_, context) => {
		requireOwner(context);
		return { account: moneyAccountOf(context) };
	},
	moneyManagementCreateStripeSetupIntent: (_, context) => {
		requireOwnerWithTwoFactor(context);
		return {
			clientSecret: "seti_test_secret",
			email: context.me.email?.raw,
			accountHolderName: businessAccountOf(context.db).name,
		};
	},
	moneyManagementSavePaymentMethod: ({ input: { stripePaymentMethodId } }, context) => {
		requireOwner(context);
		// The id contains the bank that was chosen in the browser, as "pm_test_bank_FirstIdahoBank_checking_6789".
		const [, , , bank, accountType, last4] = stripePaymentMethodId.split("_");
		const paymentMethod = context.db.create("MoneyManagementPaymentMethod", {
			stripePaymentMethodId,
			bankName: bankNameFromId(bank),
			accountType,
			last4,
		});
		return { paymentMethod };
	},
	moneyManagementInitiateOutboundTransfer: ({ input }, context) => {
		requireOwnerWithTwoFactor(context);
		return { outboundTransfer: transferToBank(input, context) };
	},
};
