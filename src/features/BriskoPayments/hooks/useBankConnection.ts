import { useApolloClient } from "@apollo/client/react";
import { useCallback, useRef } from "react";
import { saveOutcomeOf, sendOnce } from "@/graphql/submit";
import { useUserContext } from "@/providers/User";
import { BRISKO_PAYMENTS_SET_UP_QUERY } from "../context";
import { BRISKO_PAYMENTS_MANAGED_ACCOUNT_QUERY } from "./useBriskoPaymentsManagedAccountQuery";
import type { ConnectedBank } from "./useNavigateOnConnectBankAccountSuccess";

/** The bank that receives the payouts. */
interface PayoutBank {
	isConnected: boolean;
	/** The last digits of its account number. */
	last4?: string | null;
}

interface ConnectionAttempt {
	last4: string | undefined;
	previousBank: PayoutBank;
}

interface Connection {
	/** Undefined if the service has connected it but its response was lost. */
	bank?: ConnectedBank;
}

/** A first bank is recognised by its mere existence, a replacement only by its last digits. */
function hasConnected(attempt: ConnectionAttempt, currentBank: PayoutBank): boolean {
	const { last4, previousBank } = attempt;
	if (!currentBank.isConnected) return false;
	if (!previousBank.isConnected) return true;
	return last4 !== undefined && currentBank.last4 === last4 && previousBank.last4 !== last4;
}

/** Connects the bank for payouts exactly once, even if responses get lost. */
export function useBankConnection() {
	const client = useApolloClient();
	const isAccountOwner = useUserContext().user.accountOwner ?? false;
	/** The service may have connected the bank of this attempt or not. */
	const unconfirmedAttemptRef = useRef<ConnectionAttempt>(undefined);

	const readPayoutBank = useCallback(
		async (fetchPolicy: "cache-first" | "network-only"): Promise<PayoutBank> => {
			const [progress, account] = await Promise.all([
				client.query({ query: BRISKO_PAYMENTS_SET_UP_QUERY, fetchPolicy }),
				client.query({
					query: BRISKO_PAYMENTS_MANAGED_ACCOUNT_QUERY,
					variables: { isAccountOwner },
					fetchPolicy,
				}),
			]);
			return {
				isConnected: Boolean(
					progress.data?.briskoPaymentsMobileSignUpProgress?.bankAccountConnected,
				),
				last4: account.data?.briskoPaymentsManagedAccount?.bankLast4,
			};
		},
		[client, isAccountOwner],
	);

	/**
	 * Whether an earlier attempt, which seemed to fail, has connected its bank after all. With `last4`, only an attempt with
	 * that account counts.
	 */
	const hasEarlierAttemptConnected = useCallback(
		async (last4?: string): Promise<boolean> => {
			const attempt = unconfirmedAttemptRef.current;
			if (!attempt) return false;
			if (last4 !== undefined && last4 !== attempt.last4) return false;
			const currentBank = await readPayoutBank("network-only");
			if (!hasConnected(attempt, currentBank)) return false;
			unconfirmedAttemptRef.current = undefined;
			return true;
		},
		[readPayoutBank],
	);

	/**
	 * Resolves to the bank that `sendBank` has connected, or to undefined if its response was lost. Rejects, like
	 * `sendBank`, if the service refuses the bank or can't be reached.
	 */
	const connectBank = useCallback(
		async (
			last4: string | undefined,
			sendBank: () => Promise<ConnectedBank | undefined>,
		): Promise<ConnectedBank | undefined> => {
			const previousBank =
				unconfirmedAttemptRef.current?.previousBank ?? (await readPayoutBank("cache-first"));
			const attempt = { last4, previousBank };
			const send = async (): Promise<Connection> => ({ bank: await sendBank() });
			const findConnection = async (): Promise<Connection | undefined> => {
				const currentBank = await readPayoutBank("network-only");
				return hasConnected(attempt, currentBank) ? {} : undefined;
			};
			try {
				const connection = await sendOnce(send, findConnection);
				unconfirmedAttemptRef.current = undefined;
				return connection.bank;
			} catch (error) {
				const isUnconfirmed = saveOutcomeOf(error) === "unconfirmed";
				unconfirmedAttemptRef.current = isUnconfirmed ? attempt : undefined;
				throw error;
			}
		},
		[readPayoutBank],
	);
	return { connectBank, hasEarlierAttemptConnected };
}
