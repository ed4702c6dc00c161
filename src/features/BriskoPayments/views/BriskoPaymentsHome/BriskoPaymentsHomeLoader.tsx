import { useState } from "react";
import { useBPayGlobalMessagesQuery } from "@/components/BriskoPaymentsTopBanner";
import { Loading } from "@/components/LoadAndError";
import { useBriskoPaymentsSettings } from "@/hooks/useBriskoPaymentsSettings";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";
import {
	briskoPaymentsSetupIsComplete,
	useSetUpContext,
	useSetUpRefreshContext,
} from "../../context";
import { useBriskoPaymentsManagedAccountQuery } from "../../hooks/useBriskoPaymentsManagedAccountQuery";
import { useBriskoPaymentsPayoutsAndStatusQuery } from "../../hooks/useBriskoPaymentsPayoutsAndStatusQuery";
import { SetUpHeader } from "../../navigation";
import { BriskoPaymentsHome } from "./BriskoPaymentsHome";
import { useOpenScreenBeforeHome } from "./useOpenScreenBeforeHome";

/** Shows the cached data at once, and refetches it. */
export function BriskoPaymentsHomeLoader() {
	const setUpStatus = useSetUpContext();
	const { error: statusError, refetchOnce } = useSetUpRefreshContext();
	const payoutsQuery = useBriskoPaymentsPayoutsAndStatusQuery();
	const accountQuery = useBriskoPaymentsManagedAccountQuery();
	const messagesQuery = useBPayGlobalMessagesQuery();

	// Preloads the settings page, after the first response: all together would need a second request.
	const [hasLoadedPayouts, setHasLoadedPayouts] = useState(false);
	if (!hasLoadedPayouts && !payoutsQuery.loading) setHasLoadedPayouts(true);
	useBriskoPaymentsSettings({ skip: !hasLoadedPayouts });

	const refetch = () =>
		Promise.all([
			payoutsQuery.refetch(),
			accountQuery.refetch(),
			messagesQuery.getGlobalBannerMessages(),
			refetchOnce(),
		]);
	useRefetchOnFocus({ refetch, hasResult: !payoutsQuery.loading && !accountQuery.loading });

	const managedAccount = accountQuery.data?.briskoPaymentsManagedAccount;
	const mustWait = useOpenScreenBeforeHome(accountQuery.loading ? undefined : managedAccount);
	const { data } = payoutsQuery;
	const isSwitchedOn = data?.feature?.enabled === true;
	const failedQuery = [payoutsQuery, accountQuery, messagesQuery].find(({ error }) => error);
	return (
		<>
			<SetUpHeader isSideStep />
			{mustWait ? (
				<Loading />
			) : (
				<BriskoPaymentsHome
					payoutsData={data?.briskoPaymentsPayouts}
					managedAccountData={managedAccount}
					isActive={briskoPaymentsSetupIsComplete(setUpStatus) && isSwitchedOn}
					featureDisabled={data !== undefined && !isSwitchedOn}
					isBriskoMoneyPayoutAccount={
						accountQuery.data?.moneyManagementAccount?.isPayoutAccount ?? false
					}
					visibleBannerProps={messagesQuery.visibleBannerProps()}
					loading={payoutsQuery.loading}
					error={failedQuery?.error ?? statusError}
					onRetry={refetch}
				/>
			)}
		</>
	);
}
