import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import { apolloFormSubmitPromise, isRefusal } from "@/graphql/submit";
import { attemptsOnPhone, useSaveOnce } from "@/hooks/useSaveOnce";
import { useLatest } from "@/utils/useLatest";
import { useMoneyManagementContext } from "../context";
import type { OnboardingStatus } from "../context/onboardingStatus";
import { moneyApplication } from "./moneyApplication";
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

interface RunningRequest {
	/** Identifies the owner: the context has another function for each. */
	refetchMoneyAccount: () => Promise<OnboardingStatus>;
	statusPromise: Promise<OnboardingStatus>;
}

/** Shared by all screens, so that they never open two accounts. */
let runningRequest: RunningRequest | undefined;

/**
 * Opens the account that was applied for on this phone, exactly once even if responses get lost: each request
 * creates another account. Without an open application it only refetches the status, which has no account after
 * a refusal. Rejects if the status is unknown.
 */
export function useOpenMoneyAccount(): () => Promise<OnboardingStatus> {
	const { refetchMoneyAccount } = useMoneyManagementContext();
	const [createAccount] = useMutation(MONEY_MANAGEMENT_CREATE_ACCOUNT);
	const findAccount = async () => {
		const status = await refetchMoneyAccount();
		return status.accountId ? status : undefined;
	};
	const createAccountOnce = useSaveOnce<undefined, OnboardingStatus>(
		{
			async save() {
				await apolloFormSubmitPromise(createAccount);
				moneyApplication.end();
				return refetchMoneyAccount();
			},
			findSaved: findAccount,
		},
		attemptsOnPhone("moneyAccount"),
	);
	const latestCreateAccountOnceRef = useLatest(createAccountOnce);
	return useCallback(() => {
		if (runningRequest?.refetchMoneyAccount === refetchMoneyAccount)
			return runningRequest.statusPromise;
		const openIfApplied = async () => {
			try {
				const status = await refetchMoneyAccount();
				if (!moneyApplication.isOpen()) return status;
				return await latestCreateAccountOnceRef.current(undefined);
			} catch (error) {
				if (!isRefusal(error)) throw error;
				moneyApplication.end();
				return refetchMoneyAccount();
			}
		};
		const statusPromise = openIfApplied().finally(() => {
			if (runningRequest?.statusPromise === statusPromise) runningRequest = undefined;
		});
		runningRequest = { refetchMoneyAccount, statusPromise };
		return statusPromise;
	}, [refetchMoneyAccount]);
}
