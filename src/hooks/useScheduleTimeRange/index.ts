import { useMemo } from "react";
import { useAccountContext } from "@/providers/Account";
import { accountDay } from "@/utils/format";

/** The first and the last instant of a day in the account's zone. */
export function useScheduleTimeRange(date: Date): { startAt: Date; endAt: Date } {
	const { name } = useAccountContext().account.timezone;
	return useMemo(() => accountDay(name, date), [name, date]);
}
