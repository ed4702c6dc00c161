import { subDays } from "date-fns";
import { useMemo } from "react";
import { useAccountContext } from "@/providers/Account";

/** Strictly less than 30 days ago, by the calendar: a changed clock makes no difference. */
export const isWithin30Days = (createdAt: string, now = new Date()): boolean =>
	new Date(createdAt) > subDays(now, 30);

export function useIsAccountCreatedWithin30Days(): boolean {
	const { createdAt } = useAccountContext().account;
	return useMemo(() => isWithin30Days(createdAt), [createdAt]);
}
