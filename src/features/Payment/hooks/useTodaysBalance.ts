import { useApolloClient } from "@apollo/client/react";
import { CommonActions, useNavigation } from "@react-navigation/native";
import { useCallback, useEffect, useRef } from "react";
import { toCents } from "@/utils/format";
import type { CollectPaymentData } from "../types";
import { refetchWorkObject } from "./refetchWorkObject";
import { useFetchCollectPaymentData } from "./useGetCollectPaymentData";

/** What the screens between the choice of a method and the payment are opened with, as far as it is money. */
interface PaidNow {
	collectPaymentData?: CollectPaymentData;
	paymentAmount?: number;
	paymentInfo?: { amountToCharge: number; outstandingBalance: number };
}

/**
 * The same with today's balance. Whoever pays all that is due still does, and nobody pays more than that; a part
 * stays the part that was chosen.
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
 * While somebody reads why nothing was charged, the screens below learn what is due by now. They stay as they are:
 * what was typed is still there. The result waits for that, and answers whether there is anything left to pay.
 */
export function useTodaysBalance(
	{ workObjectId, workObjectType, clientId, paymentAmount: before }: CollectPaymentData,
	isNeeded: boolean,
): () => Promise<boolean> {
	const navigation = useNavigation();
	const client = useApolloClient();
	const fetchData = useFetchCollectPaymentData();
	const asked = useRef<Promise<boolean>>(undefined);
	// biome-ignore lint/correctness/useExhaustiveDependencies: once for each outcome
	useEffect(() => {
		if (!isNeeded) return;
		const follow = async () => {
			const { paymentAmount: due = 0 } = await fetchData({
				workObjectId,
				workObjectType,
				clientId,
			});
			if (due <= 0) return false;
			// What the phone holds is older, and a screen that goes by it would take the balance back.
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
		// Without an answer the next try says what is wrong.
		asked.current = follow().catch(() => true);
	}, []);
	return useCallback(async () => (await asked.current) ?? true, []);
}
