import { useIntl } from "react-intl";
import { useAccountDeletionRequest } from "@/components/DeleteAccountBanner";
import { LoadAndError } from "@/components/LoadAndError";
import { useModalTitle } from "@/components/NavigationHeader";
import { DeletionRequest } from "./DeletionRequest";
import { messages } from "./messages";
import { getMobileBillingInfo, useBillingInfoData } from "./useBillingInfoData";

/** Loads whether the account is being closed already, and when it would close. */
export function DeletionRequestLoader() {
	const { formatMessage } = useIntl();
	useModalTitle(formatMessage(messages.deleteAccount));
	const { data, loading, queryError, refetch } = useAccountDeletionRequest();
	const billing = useBillingInfoData({ shouldBackground: false });
	const isLoading = (loading && !data) || billing.loading;
	const request = data?.accountDeletionRequest;
	// A response without a request counts as an error.
	if (isLoading || queryError || !request)
		return <LoadAndError loading={isLoading} error={queryError ?? !isLoading} onRetry={refetch} />;
	return (
		<DeletionRequest
			deletionRequest={request}
			canRequestDeletion={request.canCreateRequest}
			nextBillingDate={getMobileBillingInfo(billing.data).paymentDate}
		/>
	);
}
