import { useEffect, useState } from "react";
import { useIntl } from "react-intl";
import type { ViewError } from "@/components/LoadAndError";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useRefetchOnConnection } from "@/providers/NetInfo";
import { Heading } from "@/tessaline";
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
	const [error, setError] = useState<unknown>();
	const openAccount = async () => {
		setError(undefined);
		// If there is an account, another screen has replaced this one.
		await openMoneyAccount().then(({ accountId }) => !accountId && setIsApplying(false), setError);
	};
	// biome-ignore lint/correctness/useExhaustiveDependencies: once
	useEffect(() => {
		void openAccount();
	}, []);
	useRefetchOnConnection(() => isApplying && error && openAccount());

	if (isApplying)
		return <BriskoMoneyLoading loading={!error} error={error as ViewError} onRetry={openAccount} />;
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
