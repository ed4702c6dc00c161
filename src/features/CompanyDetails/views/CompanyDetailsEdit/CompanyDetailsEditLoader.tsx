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
import { COMPANY_DETAILS_STORAGE_KEY, readCopy, storeCopy } from "@/utils/storage";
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

	const { data, error, loading, refetch } = useQuery(COMPANY_DETAILS_QUERY, {
		fetchPolicy: "network-only",
		nextFetchPolicy: "cache-first",
	});
	useScreenLoadProfiling({ loading, data, error });
	const found = data?.account.companyDetails;
	useEffect(() => {
		if (found) storeCopy(COMPANY_DETAILS_STORAGE_KEY, found);
	}, [found]);
	const [copy, setCopy] = useState<CompanyDetailsRecord>();
	const isOffline = isNetworkFailure(error);
	useEffect(() => {
		if (isOffline) setCopy(readCopy<CompanyDetailsRecord>(COMPANY_DETAILS_STORAGE_KEY));
	}, [isOffline]);
	const details = found ?? copy;

	if (!details)
		return <LoadAndError loading={loading} error={error ?? !loading} onRetry={refetch} />;
	return (
		<CompanyDetailsEdit
			details={details}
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
