import { useIntl } from "react-intl";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { useMoneyManagementContext } from "../../context";
import { FirstTimeSignUp } from "./FirstTimeSignUp";
import { messages } from "./messages";
import { ResumeSignUp } from "./ResumeSignUp";
import { useSignUpCallbacks } from "./useSignUpCallbacks";

/** An invitation to apply for the account, or to finish what was begun. */
export function SignUpEntryLoader() {
	const { formatMessage } = useIntl();
	const { isFirstTimeSignUp } = useMoneyManagementContext().onboardingChecks;
	const { onStartSignUp, onResumeSignUp } = useSignUpCallbacks();
	const [start, isStarting] = useOneAtATime(onStartSignUp);
	const [resume, isResuming] = useOneAtATime(onResumeSignUp);
	return (
		<>
			<NavigationHeader title={formatMessage(messages.pageTitle)} />
			{isFirstTimeSignUp ? (
				<FirstTimeSignUp onStartSignUp={start} isLoading={isStarting} />
			) : (
				<ResumeSignUp onResumeSignUp={resume} isLoading={isResuming} />
			)}
		</>
	);
}
