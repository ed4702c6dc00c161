import { useQuery } from "@apollo/client/react";
import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useMemo, useState } from "react";
import { useIntl } from "react-intl";
import { LoadAndError } from "@/components/LoadAndError";
import { useBuildHeaderOptions } from "@/components/NavigationHeader";
import { useScreenLoadProfiling } from "@/hooks/useScreenLoadProfiling";
import { navigateBack } from "@/navigation/routes";
import { useAccountContext } from "@/providers/Account";
import { showToast } from "@/tessaline";
import { CompanyDetailsEdit } from "./CompanyDetailsEdit";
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
	// The form stays as it was opened, whatever arrives behind it.
	const found = data?.account.companyDetails;
	const [details, setDetails] = useState(found);
	if (!details && found) setDetails(found);

	if (!details) return <LoadAndError loading={loading} error={error} onRetry={refetch} />;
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
