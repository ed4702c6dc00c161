import { useApolloClient } from "@apollo/client/react";
import { useCallback, useRef } from "react";
import { saveOutcomeOf, sendOnce } from "@/graphql/submit";
import { useUserContext } from "@/providers/User";
import { BRISKO_PAYMENTS_SET_UP_QUERY } from "../context";
import { BRISKO_PAYMENTS_MANAGED_ACCOUNT_QUERY } from "./useBriskoPaymentsManagedAccountQuery";

interface Bank {
	isConnected: boolean;
	last4?: string | null;
}

/** An attempt whose outcome is unknown: the service may have connected its bank or not. */
interface Unsure {
	last4: string | undefined;
	before: Bank;
}

/** A first bank is recognised by its mere existence, a replacement only by its last digits. */
const hasArrived = ({ last4, before }: Unsure, now: Bank): boolean =>
	now.isConnected &&
	(!before.isConnected || (last4 !== undefined && now.last4 === last4 && before.last4 !== last4));

/** Connects the bank for payouts exactly once, even if answers get lost. */
export function useBankConnection() {
	const client = useApolloClient();
	const isAccountOwner = useUserContext().user.accountOwner ?? false;
	const unsure = useRef<Unsure>(undefined);

	const read = useCallback(
		async (fetchPolicy: "cache-first" | "network-only"): Promise<Bank> => {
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

	/** Whether an earlier attempt, which seemed to fail, has connected its bank after all. */
	const findEarlier = useCallback(
		async (last4?: string): Promise<boolean> => {
			const earlier = unsure.current;
			if (!earlier || (last4 !== undefined && last4 !== earlier.last4)) return false;
			const isThere = hasArrived(earlier, await read("network-only"));
			if (isThere) unsure.current = undefined;
			return isThere;
		},
		[read],
	);

	/** Rejects, like `send`, if the service refuses the bank or can't be reached. */
	const connect = useCallback(
		async (last4: string | undefined, send: () => Promise<void>): Promise<void> => {
			const attempt = {
				last4,
				before: unsure.current?.before ?? (await read("cache-first")),
			};
			try {
				await sendOnce(
					() => send().then(() => true),
					async () => hasArrived(attempt, await read("network-only")),
				);
				unsure.current = undefined;
			} catch (error) {
				unsure.current = saveOutcomeOf(error) === "unconfirmed" ? attempt : undefined;
				throw error;
			}
		},
		[read],
	);
	return { connect, findEarlier };
}
