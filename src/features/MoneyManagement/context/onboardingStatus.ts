/*
 * Works out how far an owner has come towards a money account. `fetchOnboardingStatus` queries the
 * service and passes the answer to `getOnboardingStatus`, which derives the checks without side
 * effects. If there is an account, the fetch also ends the application kept on the phone. The
 * mutation that saves the split is independent of this path.
 */
import { type ApolloClient, gql } from "@apollo/client";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { moneyApplication } from "../hooks/moneyApplication";
import type {
	MoneyManagementSplitValueSaveDocument,
	OnboardingStatusDocument,
	OnboardingStatusQuery,
} from "./onboardingStatus.generated";

export const ONBOARDING_STATUS_QUERY: OnboardingStatusDocument = gql`
	query OnboardingStatus {
		briskoPaymentsManagedAccount {
			id
			capabilities
			informationDueLater
			informationDueNow
		}
		moneyManagementAccount {
			id
			activeFeatures
		}
		moneyManagementCardHolders {
			nodes {
				id
				user {
					id
				}
				cards {
					nodes {
						id
					}
				}
			}
		}
	}
`;

const MONEY_MANAGEMENT_SAVE_SPLIT_VALUE: MoneyManagementSplitValueSaveDocument = gql`
	mutation MoneyManagementSplitValueSave($input: SplitValueSaveInput!) {
		data: moneyManagementSplitValueSave(input: $input) {
			userErrors {
				message
				path
			}
		}
	}
`;

/** The account is open only if it has all of these. */
export const REQUIRED_ACTIVE_FEATURES = [
	"card_issuing",
	"financial_addresses.aba",
	"outbound_transfers.ach",
	"outbound_transfers.ach.same_day",
	"outbound_payments.ach",
	"outbound_payments.ach.same_day",
	"intra_stripe_flows",
	"deposit_insurance",
];
/**
 * A name counts as requested if it has any truthy value, not just "active".
 */
const REQUESTED_CAPABILITIES = ["treasury", "us_bank_account_ach_payments", "card_issuing"];

/** The bank account for payouts is requested elsewhere. */
const filterOutNonRelevantRequirements = (name: string) => name !== "external_account";

/** The owner's progress towards a money account. */
export interface OnboardingChecks {
	shouldSeeOnboardingFlow: boolean;
	isFirstTimeSignUp: boolean;
	shouldSkipStripeHostedOnboarding: boolean;
	shouldSkipCardConfirmation: boolean;
	/**
	 * The application is complete, but some required feature isn't active yet. The onboarding flow
	 * is still shown.
	 */
	isInPendingState: boolean;
	/**
	 * The capabilities were requested, but there is no account.
	 */
	isInFailedState: boolean;
}

export interface OnboardingStatus {
	accountId: string | undefined;
	onboardingChecks: OnboardingChecks;
}

export function getOnboardingStatus(
	result: OnboardingStatusQuery,
	userId: string,
): OnboardingStatus {
	const { briskoPaymentsManagedAccount: managedAccount, moneyManagementAccount: moneyAccount } =
		result;
	// With no managed account the empty object makes each lookup undefined, so nothing counts as
	// requested.
	const capabilities = (managedAccount?.capabilities ?? {}) as Record<string, unknown>;
	const holders = result.moneyManagementCardHolders?.nodes ?? [];
	// Prefers the card holder linked to this user, else takes the first one; undefined if the list
	// is empty.
	const holder = holders.find(({ user }) => user?.id === userId) ?? holders[0];

	const hasAccount = Boolean(moneyAccount?.id);
	// A refused capability has been requested, too.
	const hasRequestedCapabilities = REQUESTED_CAPABILITIES.every((name) => capabilities[name]);
	// Only `["external_account"]` still counts as identified; one more name beside it doesn't. A
	// null list has nothing due, so it counts as identified too.
	const isOwnerIdentified = !managedAccount?.informationDueNow?.some(
		filterOutNonRelevantRequirements,
	);
	// If an account is open, fields that the service omits don't count as missing: that would lock the owner out.
	const isOmittedByService = (value: unknown) => hasAccount && value === null;
	// With an empty list of holders, `holder?.cards` is undefined, not null, so it isn't taken for
	// an omitted field and the card step remains.
	const hasCard =
		Boolean(holder?.cards?.nodes.length) ||
		isOmittedByService(result.moneyManagementCardHolders) ||
		isOmittedByService(holder?.cards);
	// One absent feature is enough to fail, and so is a missing account, whose features are
	// undefined rather than null.
	const hasActiveFeatures =
		isOmittedByService(moneyAccount?.activeFeatures) ||
		REQUIRED_ACTIVE_FEATURES.every((name) => moneyAccount?.activeFeatures?.includes(name));

	const isApplicationComplete =
		hasAccount && hasRequestedCapabilities && isOwnerIdentified && hasCard;
	// Pending needs an account and failed needs its absence, so they are never both true. With a
	// complete application and seven of the eight features, onboarding is shown as pending and the
	// card confirmation can be skipped.
	return {
		accountId: moneyAccount?.id,
		onboardingChecks: {
			shouldSeeOnboardingFlow: !(isApplicationComplete && hasActiveFeatures),
			isFirstTimeSignUp: !hasAccount,
			shouldSkipStripeHostedOnboarding: isOwnerIdentified,
			shouldSkipCardConfirmation: hasCard,
			isInPendingState: isApplicationComplete && !hasActiveFeatures,
			isInFailedState: hasRequestedCapabilities && !hasAccount,
		},
	};
}

export async function fetchOnboardingStatus(
	client: ApolloClient,
	userId: string,
): Promise<OnboardingStatus> {
	// Skips cached results, since the service can change the status between two requests.
	const { data, error } = await client.query({
		query: ONBOARDING_STATUS_QUERY,
		fetchPolicy: "network-only",
	});
	// An error is thrown only if no data came with it; otherwise the data is used.
	if (!data) throw error ?? new Error("No onboarding status");
	const status = getOnboardingStatus(data, userId);
	// Once there is an account, even a closed one, the application is over.
	if (status.accountId) moneyApplication.end();
	return status;
}

/** Tells the service that this user is offered a money account. */
export const saveBriskoMoneySplit = (client: ApolloClient): Promise<unknown> =>
	apolloFormSubmitPromise(() =>
		client.mutate({
			mutation: MONEY_MANAGEMENT_SAVE_SPLIT_VALUE,
			variables: { input: { splitValue: true } },
		}),
	);
