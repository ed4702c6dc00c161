import { useQuery } from "@apollo/client/react";
import { TAP_TO_PAY_CONFIGURATION_QUERY } from "./documents";

/** The business under whose name the phone itself takes cards. */
export function useTapToPayConfigurationQuery(skip = false) {
	const { data, loading, error } = useQuery(TAP_TO_PAY_CONFIGURATION_QUERY, {
		skip,
		fetchPolicy: "cache-first",
	});
	const { name, companyDetails } = data?.account ?? {};
	return {
		stripeAccountId: data?.stripeProviderContext?.stripeAccountId || undefined,
		merchantDisplayName: companyDetails?.name || name || undefined,
		loading,
		error,
	};
}
