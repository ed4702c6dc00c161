import { useQuery } from "@apollo/client/react";
import { useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { LoadAndError } from "@/components/LoadAndError";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useScreenLoadProfiling } from "@/hooks/useScreenLoadProfiling";
import { navigateBack } from "@/navigation/routes";
import { useAccountContext } from "@/providers/Account";
import { showToast } from "@/tessaline";
import { isNetworkFailure } from "@/utils/network";
import { COMPANY_DETAILS_STORAGE_KEY, readCopy, storeCopy } from "@/utils/storage";
import { CompanyDetailsEdit } from "./CompanyDetailsEdit";
import type { CompanyDetailsRecord } from "./companyForm";
import { COMPANY_DETAILS_QUERY } from "./documents";
import { messages } from "./messages";

/** Without a connection, the form opens with the details that the phone has stored. */
export function CompanyDetailsEditLoader() {
	const { formatMessage } = useIntl();
	const { refetchAccount } = useAccountContext();
	const { data, error, loading, refetch } = useQuery(COMPANY_DETAILS_QUERY, {
		fetchPolicy: "network-only",
		nextFetchPolicy: "cache-first",
	});
	useScreenLoadProfiling({ loading, data, error });
	const fetchedDetails = data?.account.companyDetails;
	useEffect(() => {
		if (fetchedDetails) storeCopy(COMPANY_DETAILS_STORAGE_KEY, fetchedDetails);
	}, [fetchedDetails]);
	const [storedDetails, setStoredDetails] = useState<CompanyDetailsRecord>();
	const isOffline = isNetworkFailure(error);
	useEffect(() => {
		if (isOffline) setStoredDetails(readCopy<CompanyDetailsRecord>(COMPANY_DETAILS_STORAGE_KEY));
	}, [isOffline]);
	const details = fetchedDetails ?? storedDetails;

	const onSubmitSuccess = () => {
		void refetchAccount();
		navigateBack();
		showToast({ message: formatMessage(messages.companyDetailsSaved), bottomTabsVisible: true });
	};
	return (
		<>
			<NavigationHeader
				title={formatMessage(messages.companyDetailsEditTitle)}
				showBriskoAiIcon={false}
			/>
			{details ? (
				<CompanyDetailsEdit details={details} onSubmitSuccess={onSubmitSuccess} />
			) : (
				// A response without details counts as an error.
				<LoadAndError loading={loading} error={error ?? !loading} onRetry={refetch} />
			)}
		</>
	);
}
