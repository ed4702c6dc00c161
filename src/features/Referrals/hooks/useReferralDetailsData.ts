import { useQuery } from "@apollo/client/react";
import { REFERRAL_DETAILS_QUERY } from "../documents";

export function useReferralDetailsData() {
	const { error, data, loading, refetch } = useQuery(REFERRAL_DETAILS_QUERY, {
		fetchPolicy: "network-only",
	});
	return { queryError: error, data, loading, refetch };
}
