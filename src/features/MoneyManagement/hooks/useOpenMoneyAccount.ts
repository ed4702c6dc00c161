import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import { apolloFormSubmitPromise, isRefusal } from "@/graphql/submit";
import { attemptsOnPhone, useSaveOnce } from "@/hooks/useSaveOnce";
import { useLatest } from "@/utils/useLatest";
import { useMoneyManagementContext } from "../context";
import type { OnboardingStatus } from "../context/onboardingStatus";
import { application } from "./application";
import type { MoneyManagementCreateAccountDocument } from "./useOpenMoneyAccount.generated";

const MONEY_MANAGEMENT_CREATE_ACCOUNT: MoneyManagementCreateAccountDocument = gql`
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

/** The running request, shared by all screens. `ask` differs for each owner. */
let underWay: { ask: Ask; opened: Promise<OnboardingStatus> } | undefined;

/**
 * Opens the account that was applied for on this phone, exactly once even if answers get lost: each request
 * creates another account. Without an open application it only refetches the status, which has no account after
 * a refusal. Rejects if the status is unknown.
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
