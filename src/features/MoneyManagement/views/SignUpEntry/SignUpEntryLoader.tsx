import { useIntl } from "react-intl";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useMoneyManagementContext } from "../../context";
import { FirstTimeSignUp } from "./FirstTimeSignUp";
import { messages } from "./messages";
import { ResumeSignUp } from "./ResumeSignUp";
import { useSignUpCallbacks } from "./useSignUpCallbacks";

/** Invites the owner to apply for the account, or to complete the application. */
export function SignUpEntryLoader() {
	const { formatMessage } = useIntl();
	const { isFirstTimeSignUp } = useMoneyManagementContext().onboardingChecks;
	const { onStartSignUp, onResumeSignUp, isLoading } = useSignUpCallbacks();
	return (
		<>
			<NavigationHeader title={formatMessage(messages.pageTitle)} />
			{isFirstTimeSignUp ? (
				<FirstTimeSignUp onStartSignUp={onStartSignUp} isLoading={isLoading} />
			) : (
				<ResumeSignUp onResumeSignUp={onResumeSignUp} isLoading={isLoading} />
			)}
		</>
	);
}
