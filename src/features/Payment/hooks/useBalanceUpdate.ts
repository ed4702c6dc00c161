import { useApolloClient } from "@apollo/client/react";
import { CommonActions, useNavigation } from "@react-navigation/native";
import { useCallback, useEffect, useRef } from "react";
import { toCents } from "@/utils/format";
import { withTimeout } from "@/utils/withTimeout";
import type { CollectPaymentData } from "../types";
import { refetchWorkObject } from "./refetchWorkObject";
import { useFetchCollectPaymentData } from "./useGetCollectPaymentData";

/** How long a press waits for the balance, in milliseconds. */
export const BALANCE_TIMEOUT_MS = 5000;

/** The amounts in the params of the screens between the choice of a method and the payment. */
interface PaymentParams {
	collectPaymentData?: CollectPaymentData;
	paymentAmount?: number;
	paymentInfo?: { amountToCharge: number; outstandingBalance: number };
}

/**
 * Updates the params to the balance `due`. A payment of the full balance stays full, and none exceeds it. A part stays
 * as it was chosen.
 */
export function withCurrentBalance<Params extends PaymentParams>(
	params: Params,
	amountDue: number,
): Params {
	const { collectPaymentData, paymentAmount, paymentInfo } = params;
	const previousBalance = collectPaymentData?.paymentAmount ?? paymentInfo?.outstandingBalance;
	const adjustAmount = (amount: number) =>
		toCents(amount) === toCents(previousBalance) || toCents(amount) > toCents(amountDue)
			? amountDue
			: amount;
	return {
		...params,
		...(collectPaymentData && {
			collectPaymentData: { ...collectPaymentData, paymentAmount: amountDue },
		}),
		...(paymentAmount !== undefined && { paymentAmount: adjustAmount(paymentAmount) }),
		...(paymentInfo && {
			paymentInfo: {
				...paymentInfo,
				amountToCharge: adjustAmount(paymentInfo.amountToCharge),
				outstandingBalance: amountDue,
			},
		}),
	};
}

/**
 * Updates the balance in the screens below while the user reads why nothing was charged. Their input is kept. The
 * returned function waits a moment for that, and resolves to whether anything is left to pay.
 */
export function useBalanceUpdate(
	{ workObjectId, workObjectType, clientId, paymentAmount: shownBalance }: CollectPaymentData,
	mayHaveChanged: boolean,
): () => Promise<boolean> {
	const navigation = useNavigation();
	const client = useApolloClient();
	const fetchData = useFetchCollectPaymentData();
	const balanceUpdateRef = useRef<Promise<boolean>>(undefined);
	// biome-ignore lint/correctness/useExhaustiveDependencies: runs once for each outcome
	useEffect(() => {
		if (!mayHaveChanged) return;
		const updateBalance = async () => {
			const { paymentAmount: amountDue = 0 } = await fetchData({
				workObjectId,
				workObjectType,
				clientId,
			});
			if (amountDue <= 0) return false;
			// Updates the cache too, or a screen that reads it would restore the old balance.
			if (amountDue !== shownBalance) refetchWorkObject(client, workObjectId);
			for (const { key, params } of navigation.getState()?.routes ?? []) {
				const paid = params as PaymentParams | undefined;
				if (paid?.collectPaymentData?.workObjectId !== workObjectId) continue;
				navigation.dispatch({
					...CommonActions.setParams(withCurrentBalance(paid, amountDue)),
					source: key,
				});
			}
			return true;
		};
		// If this fails, the next attempt shows the error.
		balanceUpdateRef.current = updateBalance().catch(() => true);
	}, []);
	// On a bad line the user can go on: the charge checks the balance itself.
	return useCallback(
		() =>
			withTimeout(balanceUpdateRef.current ?? Promise.resolve(true), BALANCE_TIMEOUT_MS).catch(
				() => true,
			),
		[],
	);
}
