import { useQuery } from "@apollo/client/react";
import { NavigationHeader } from "@/components/NavigationHeader";
import { type ParamsOf, useParams } from "@/navigation/routes";
import { USER_PROFILE_QUERY } from "../../documents";
import { TwoFactorAuthenticationView } from "./TwoFactorAuthenticationView";

/** Finds out which phone the code goes to. */
export function TwoFactorAuthenticationViewLoader() {
	const params: Partial<ParamsOf<"TwoFactorAuthenticationView">> = useParams(
		"TwoFactorAuthenticationView",
	);
	const { data, error, loading, refetch } = useQuery(USER_PROFILE_QUERY, {
		fetchPolicy: "network-only",
	});

	const user = data?.user;
	return (
		<>
			<NavigationHeader withStickyOverviewHeader />
			<TwoFactorAuthenticationView
				// Once the code has been asked for, nothing may take the form away and ask for another one.
				loading={loading && !data}
				error={data ? undefined : error}
				onRetry={refetch}
				phoneNumber={user?.twoFactorDetails?.temporaryPhone || user?.phone?.raw}
				isVerifyingNewPhone={params.isVerifyingNewPhone}
			/>
		</>
	);
}
