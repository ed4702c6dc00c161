import { useQuery } from "@apollo/client/react";
import { useNavigation } from "@react-navigation/native";
import { useEffect, useLayoutEffect, useMemo, useState } from "react";
import { useIntl } from "react-intl";
import { LoadAndError } from "@/components/LoadAndError";
import { useBuildHeaderOptions } from "@/components/NavigationHeader";
import { useScreenLoadProfiling } from "@/hooks/useScreenLoadProfiling";
import { navigateBack } from "@/navigation/routes";
import { useAccountContext } from "@/providers/Account";
import { showToast } from "@/tessaline";
import { isNetworkFailure } from "@/utils/network";
import { COMPANY_DETAILS_STORAGE_KEY, readCopy, rememberCopy } from "@/utils/storage";
import { CompanyDetailsEdit } from "./CompanyDetailsEdit";
import type { CompanyDetailsRecord } from "./companyForm";
import { COMPANY_DETAILS_QUERY } from "./documents";
import { messages } from "./messages";

export function CompanyDetailsEditLoader() {
	const { formatMessage } = useIntl();
	const navigation = useNavigation();
	const { refetchAccount } = useAccountContext();
	const title = formatMessage(messages.companyDetailsEditTitle);
	const header = useBuildHeaderOptions({ overrides: useMemo(() => ({ title }), [title]) });
	useLayoutEffect(() => navigation.setOptions(header), [navigation, header]);

	// All of it is sent at a save, so the form begins with what the service has now.
	const { data, error, loading, refetch } = useQuery(COMPANY_DETAILS_QUERY, {
		fetchPolicy: "network-only",
		nextFetchPolicy: "cache-first",
	});
	useScreenLoadProfiling({ loading, data, error });
	const found = data?.account.companyDetails;
	useEffect(() => {
		if (found) rememberCopy(COMPANY_DETAILS_STORAGE_KEY, found);
	}, [found]);
	// The form stays as it was opened, whatever arrives behind it.
	const [details, setDetails] = useState(found);
	const [isCopy, setIsCopy] = useState(false);
	if (!details && found) setDetails(found);
	const isOffline = isNetworkFailure(error);
	useEffect(() => {
		const copy = isOffline && readCopy<CompanyDetailsRecord>(COMPANY_DETAILS_STORAGE_KEY);
		if (!copy) return;
		setIsCopy(true);
		setDetails((shown) => shown ?? copy);
	}, [isOffline]);

	if (!details) return <LoadAndError loading={loading} error={error} onRetry={refetch} />;
	return (
		<CompanyDetailsEdit
			details={details}
			fetchPresent={isCopy ? async () => (await refetch()).data?.account.companyDetails : undefined}
			onSubmitSuccess={() => {
				void refetchAccount();
				navigateBack();
				showToast({
					message: formatMessage(messages.companyDetailsSaved),
					bottomTabsVisible: true,
				});
			}}
		/>
	);
}
