import { gql, type TypedDocumentNode } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { attemptsOnPhone, isRefusal, useSaveOnce } from "@/hooks/useSaveOnce";
import { useLatest } from "@/utils/useLatest";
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
 * Has the service open the business's account once, however often answers get lost: every request makes
 * another. After a refusal the status has none. Fails when nobody can say.
 */
export function useOpenMoneyAccount(): Ask {
	const { refetchMoneyAccount } = useMoneyManagementContext();
	const [create] = useMutation(MONEY_MANAGEMENT_CREATE_ACCOUNT);
	const findAccount = async () => {
		const status = await refetchMoneyAccount();
		return status.accountId ? status : undefined;
	};
	const openOnce = useSaveOnce<undefined, OnboardingStatus>(
		{
			async save() {
				await apolloFormSubmitPromise(create);
				return refetchMoneyAccount();
			},
			findSaved: findAccount,
		},
		attemptsOnPhone("moneyAccount"),
	);
	const latest = useLatest({ findAccount, openOnce });
	return useCallback(() => {
		if (underWay?.ask === refetchMoneyAccount) return underWay.opened;
		const open = async () => {
			const { findAccount, openOnce } = latest.current;
			return (await findAccount()) ?? openOnce(undefined);
		};
		const opened = open()
			.catch((error) => {
				if (isRefusal(error)) return refetchMoneyAccount();
				throw error;
			})
			.finally(() => {
				if (underWay?.opened === opened) underWay = undefined;
			});
		underWay = { ask: refetchMoneyAccount, opened };
		return opened;
	}, [refetchMoneyAccount]);
}
