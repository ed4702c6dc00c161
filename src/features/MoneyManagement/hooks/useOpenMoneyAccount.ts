import { gql, type TypedDocumentNode } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { attemptsOnPhone, isRefusal, useSaveOnce } from "@/hooks/useSaveOnce";
import { useLatest } from "@/utils/useLatest";
import { useMoneyManagementContext } from "../context";
import type { OnboardingStatus } from "../context/onboardingStatus";
import { application } from "./application";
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
 * Has the service open the account that was applied for on this phone, once, however often answers get lost:
 * every request makes another. Where nothing is left unanswered it only asks how things stand. After a refusal
 * the status has no account. Fails when nobody can say.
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
				application.end();
				return refetchMoneyAccount();
			},
			findSaved: findAccount,
		},
		attemptsOnPhone("moneyAccount"),
	);
	const latest = useLatest(openOnce);
	return useCallback(() => {
		if (underWay?.ask === refetchMoneyAccount) return underWay.opened;
		const open = async () => {
			const status = await refetchMoneyAccount();
			return application.isOpen() ? latest.current(undefined) : status;
		};
		const opened = open()
			.catch((error) => {
				if (!isRefusal(error)) throw error;
				application.end();
				return refetchMoneyAccount();
			})
			.finally(() => {
				if (underWay?.opened === opened) underWay = undefined;
			});
		underWay = { ask: refetchMoneyAccount, opened };
		return opened;
	}, [refetchMoneyAccount]);
}
