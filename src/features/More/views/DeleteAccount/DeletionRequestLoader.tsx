import { useIntl } from "react-intl";
import { useAccountDeletionRequest } from "@/components/DeleteAccountBanner";
import { LoadAndError } from "@/components/LoadAndError";
import { useModalTitle } from "@/components/NavigationHeader";
import { DeletionRequest } from "./DeletionRequest";
import { messages } from "./messages";
import { getMobileBillingInfo, useBillingInfoData } from "./useBillingInfoData";

export function DeletionRequestLoader() {
	const { formatMessage } = useIntl();
	useModalTitle(formatMessage(messages.deleteAccount));
	const { data, loading, queryError, refetch } = useAccountDeletionRequest();
	const billing = useBillingInfoData({ shouldBackground: false });
	const isLoading = (loading && !data) || billing.loading;
	const request = data?.accountDeletionRequest;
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
