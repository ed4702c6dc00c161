import { useQuery } from "@apollo/client/react";
import { format } from "date-fns/format";
import { useToday } from "@/providers/Account";
import { useUserContext } from "@/providers/User";
import { useHomeRefetch } from "../../context";
import { DAILY_REVENUE } from "./documents";

/** The value of today's visits; undefined until loaded. */
export function useRevenue(): { dailyRevenue: number | undefined } {
	const { admin } = useUserContext().user;
	const today = useToday();
	const skip = !admin;
	const day = format(today, "EEE MMM dd yyyy");
	const { data, refetch } = useQuery(DAILY_REVENUE, {
		variables: { day },
		skip,
		fetchPolicy: "cache-and-network",
		nextFetchPolicy: "cache-first",
	});
	useHomeRefetch(refetch, { skip });
	return { dailyRevenue: data?.revenueCalculation.total };
}
