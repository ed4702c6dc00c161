import { subDays } from "date-fns";
import { useMemo } from "react";
import { useAccountContext } from "@/providers/Account";

/** Less than 30 calendar days ago, so daylight saving time makes no difference. */
export const isWithin30Days = (createdAt: string, now = new Date()): boolean =>
	new Date(createdAt) > subDays(now, 30);

export function useIsAccountCreatedWithin30Days(): boolean {
	const { createdAt } = useAccountContext().account;
	return useMemo(() => isWithin30Days(createdAt), [createdAt]);
}
