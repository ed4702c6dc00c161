import { useApolloClient } from "@apollo/client/react";
import { CommonActions, useNavigation } from "@react-navigation/native";
import { useCallback, useEffect, useRef } from "react";
import { toCents } from "@/utils/format";
import { withTimeout } from "@/utils/withTimeout";
import type { CollectPaymentData } from "../types";
import { refetchWorkObject } from "./refetchWorkObject";
import { useFetchCollectPaymentData } from "./useGetCollectPaymentData";

/** How long a press waits for the balance, in milliseconds. */
export const PATIENCE = 5000;

/** The amounts in the params of the screens between the choice of a method and the payment. */
interface PaidNow {
	collectPaymentData?: CollectPaymentData;
	paymentAmount?: number;
	paymentInfo?: { amountToCharge: number; outstandingBalance: number };
}

/**
 * Updates the params to the balance `due`. A payment of the full balance stays full, and none exceeds it. A part stays
 * as it was chosen.
 */
export function withBalance<Params extends PaidNow>(params: Params, due: number): Params {
	const { collectPaymentData, paymentAmount, paymentInfo } = params;
	const before = collectPaymentData?.paymentAmount ?? paymentInfo?.outstandingBalance;
	const follow = (amount: number) =>
		toCents(amount) === toCents(before) || toCents(amount) > toCents(due) ? due : amount;
	return {
		...params,
		...(collectPaymentData && {
			collectPaymentData: { ...collectPaymentData, paymentAmount: due },
		}),
		...(paymentAmount !== undefined && { paymentAmount: follow(paymentAmount) }),
		...(paymentInfo && {
			paymentInfo: {
				...paymentInfo,
				amountToCharge: follow(paymentInfo.amountToCharge),
				outstandingBalance: due,
			},
		}),
	};
}

/**
 * Updates the balance in the screens below while the user reads why nothing was charged. Their input is kept. The
 * returned function waits a moment for that, and resolves to whether anything is left to pay.
 */
export function useTodaysBalance(
	{ workObjectId, workObjectType, clientId, paymentAmount: before }: CollectPaymentData,
	isNeeded: boolean,
): () => Promise<boolean> {
	const navigation = useNavigation();
	const client = useApolloClient();
	const fetchData = useFetchCollectPaymentData();
	const asked = useRef<Promise<boolean>>(undefined);
	// biome-ignore lint/correctness/useExhaustiveDependencies: runs once for each outcome
	useEffect(() => {
		if (!isNeeded) return;
		const follow = async () => {
			const { paymentAmount: due = 0 } = await fetchData({
				workObjectId,
				workObjectType,
				clientId,
			});
			if (due <= 0) return false;
			// Updates the cache too, or a screen that reads it would restore the old balance.
			if (due !== before) refetchWorkObject(client, workObjectId);
			for (const { key, params } of navigation.getState()?.routes ?? []) {
				const paid = params as PaidNow | undefined;
				if (paid?.collectPaymentData?.workObjectId !== workObjectId) continue;
				navigation.dispatch({
					...CommonActions.setParams(withBalance(paid, due)),
					source: key,
				});
			}
			return true;
		};
		// If this fails, the next attempt shows the error.
		asked.current = follow().catch(() => true);
	}, []);
	// On a bad line the user can go on: the charge checks the balance itself.
	return useCallback(
		() => withTimeout(asked.current ?? Promise.resolve(true), PATIENCE).catch(() => true),
		[],
	);
}
