import { useState } from "react";
import { useIntl } from "react-intl";
import type { ViewError } from "@/components/LoadAndError";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useRefetchOnConnection } from "@/providers/NetInfo";
import { Heading, useOnMount } from "@/tessaline";
import { CentredPage } from "../../components/CentredPage";
import { OnboardingIncompleteSVG } from "../../components/drawings";
import { SupportLine } from "../../components/SupportLine";
import { moneyApplication } from "../../hooks/moneyApplication";
import { useOpenMoneyAccount } from "../../hooks/useOpenMoneyAccount";
import { BriskoMoneyLoading } from "../BriskoMoneyLoading";
import { messages } from "./messages";

/**
 * The owner is identified, but has no account. A single lost request can cause that, so an open application is
 * sent once more before an issue is shown.
 */
export function SignUpError() {
	const { formatMessage } = useIntl();
	const openMoneyAccount = useOpenMoneyAccount();
	const [isApplying, setIsApplying] = useState(moneyApplication.isOpen);
	const [error, setError] = useState<ViewError>();
	const openAccount = async () => {
		setError(undefined);
		try {
			const { accountId } = await openMoneyAccount();
			// If there is an account, another screen has replaced this one.
			if (!accountId) setIsApplying(false);
		} catch (failure) {
			setError(failure as ViewError);
		}
	};
	useOnMount(() => void openAccount());
	useRefetchOnConnection(() => {
		if (isApplying && error) void openAccount();
	});

	if (isApplying)
		return <BriskoMoneyLoading loading={!error} error={error} onRetry={openAccount} />;
	return (
		<>
			<NavigationHeader title={formatMessage(messages.pageTitle)} withStickyOverviewHeader />
			<CentredPage>
				<OnboardingIncompleteSVG />
				<Heading level="subtitle" align="center">
					{formatMessage(messages.errorHeader)}
				</Heading>
				<SupportLine text={formatMessage(messages.errorSubHeader)} />
			</CentredPage>
		</>
	);
}
