import { useApolloClient } from "@apollo/client/react";
import { CommonActions, useNavigation } from "@react-navigation/native";
import { useCallback, useEffect, useRef } from "react";
import { toCents } from "@/utils/format";
import { withTimeout } from "@/utils/withTimeout";
import type { CollectPaymentData } from "../types";
import { refetchWorkObject } from "./refetchWorkObject";
import { useFetchCollectPaymentData } from "./useGetCollectPaymentData";

/** How long a press waits for the balance. */
export const BALANCE_TIMEOUT_MS = 5000;

/** The amounts in the params of the screens between the choice of a method and the payment. */
interface PaymentParams {
	collectPaymentData?: CollectPaymentData;
	paymentAmount?: number;
	paymentInfo?: { amountToCharge: number; outstandingBalance: number };
}

/**
 * Updates the params to the balance `amountDue`. A payment of the full balance stays full, and none exceeds it. A part
 * stays as it was chosen.
 */
export function withCurrentBalance<Params extends PaymentParams>(
	params: Params,
	amountDue: number,
): Params {
	const { collectPaymentData, paymentAmount, paymentInfo } = params;
	const previousBalance = collectPaymentData?.paymentAmount ?? paymentInfo?.outstandingBalance;
	const adjustAmount = (amount: number): number => {
		const isFullPayment = toCents(amount) === toCents(previousBalance);
		const isTooMuch = toCents(amount) > toCents(amountDue);
		return isFullPayment || isTooMuch ? amountDue : amount;
	};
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
				const paymentParams = params as PaymentParams | undefined;
				if (paymentParams?.collectPaymentData?.workObjectId !== workObjectId) continue;
				navigation.dispatch({
					...CommonActions.setParams(withCurrentBalance(paymentParams, amountDue)),
					source: key,
				});
			}
			return true;
		};
		// If this fails, the next attempt shows the error.
		balanceUpdateRef.current = updateBalance().catch(() => true);
	}, []);
	return useCallback(() => {
		const balanceUpdate = balanceUpdateRef.current ?? Promise.resolve(true);
		// On a bad line the user can go on: the charge checks the balance itself.
		return withTimeout(balanceUpdate, BALANCE_TIMEOUT_MS).catch(() => true);
	}, []);
}
