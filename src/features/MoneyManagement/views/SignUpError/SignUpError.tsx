import { useEffect, useState } from "react";
import { useIntl } from "react-intl";
import type { ViewError } from "@/components/LoadAndError";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useRefetchOnConnection } from "@/providers/NetInfo";
import { Heading } from "@/tessaline";
import { CentredPage } from "../../components/CentredPage";
import { OnboardingIncompleteSVG } from "../../components/drawings";
import { SupportLine } from "../../components/SupportLine";
import { useOpenMoneyAccount } from "../../hooks/useOpenMoneyAccount";
import { BriskoMoneyLoading } from "../BriskoMoneyLoading";
import { messages } from "./messages";

type Attempt = "running" | "refused" | { error: unknown };

/**
 * The owner is known to the bank, and there is no account. One lost request is enough for that, so it is
 * sent once more before anybody reads of an issue.
 */
export function SignUpError() {
	const { formatMessage } = useIntl();
	const openMoneyAccount = useOpenMoneyAccount();
	const [attempt, setAttempt] = useState<Attempt>("running");
	const tryAgain = async () => {
		setAttempt("running");
		await openMoneyAccount().then(
			// With an account the screen is gone by now.
			({ accountId }) => !accountId && setAttempt("refused"),
			(error: unknown) => setAttempt({ error }),
		);
	};
	// biome-ignore lint/correctness/useExhaustiveDependencies: once
	useEffect(() => {
		void tryAgain();
	}, []);
	useRefetchOnConnection(() => typeof attempt === "object" && tryAgain());

	if (attempt !== "refused") {
		const error = typeof attempt === "object" ? (attempt.error as ViewError) : undefined;
		return <BriskoMoneyLoading loading={!error} error={error} onRetry={tryAgain} />;
	}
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
