import { gql, type TypedDocumentNode } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { useMoneyManagementContext } from "../context";
import type { OnboardingStatus } from "../context/onboardingStatus";
import type { MoneyManagementCreateAccountMutation } from "./useOpenMoneyAccount.generated";

const MONEY_MANAGEMENT_CREATE_ACCOUNT: TypedDocumentNode<MoneyManagementCreateAccountMutation> = gql`
	mutation MoneyManagementCreateAccount {
		data: moneyManagementCreateAccount {
			userErrors {
				message
				path
			}
		}
	}
`;

type Ask = () => Promise<OnboardingStatus>;

/** Several screens may ask for the account at a time. `ask` belongs to one owner. */
let underWay: { ask: Ask; opened: Promise<OnboardingStatus> } | undefined;

/**
 * Has the service open the business's account, unless there is one: every request makes another. What has
 * become of it the status tells, whether an answer came or not. Fails when nobody can say.
 */
export function useOpenMoneyAccount(): Ask {
	const { refetchMoneyAccount } = useMoneyManagementContext();
	const [create] = useMutation(MONEY_MANAGEMENT_CREATE_ACCOUNT);
	return useCallback(() => {
		if (underWay?.ask === refetchMoneyAccount) return underWay.opened;
		const open = async () => {
			const status = await refetchMoneyAccount();
			if (status.accountId) return status;
			await apolloFormSubmitPromise(create).catch(() => undefined);
			return refetchMoneyAccount();
		};
		const opened = open().finally(() => {
			if (underWay?.opened === opened) underWay = undefined;
		});
		underWay = { ask: refetchMoneyAccount, opened };
		return opened;
	}, [refetchMoneyAccount, create]);
}
