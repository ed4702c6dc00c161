import { useIntl } from "react-intl";
import { NavigationHeader } from "@/components/NavigationHeader";
import { Heading } from "@/tessaline";
import { CentredPage } from "../../components/CentredPage";
import { OnboardingIncompleteSVG } from "../../components/drawings";
import { SupportLine } from "../../components/SupportLine";
import { useMoneyManagementContext } from "../../context";
import { messages } from "./messages";
import { useScreenFocusAndAppState } from "./useScreenFocusAndAppState";

const MIN_REFETCH_INTERVAL_MS = 10_000;

/** The bank is still checking the application. The money home replaces this screen once the account is open. */
export function SignUpNeedMoreTime() {
	const { formatMessage } = useIntl();
	const { refetchMoneyAccount } = useMoneyManagementContext();
	useScreenFocusAndAppState(
		() => refetchMoneyAccount().catch(() => undefined),
		MIN_REFETCH_INTERVAL_MS,
	);
	return (
		<>
			<NavigationHeader title={formatMessage(messages.pageTitle)} withStickyOverviewHeader />
			<CentredPage>
				<OnboardingIncompleteSVG />
				<Heading level="subtitle" align="center">
					{formatMessage(messages.needMoreTimeHeader)}
				</Heading>
				<SupportLine text={formatMessage(messages.needMoreTimeSubHeader)} />
			</CentredPage>
		</>
	);
}
