import { useMoneyManagementContext } from "../context";
import { SignUpError } from "./SignUpError";
import { SignUpNeedMoreTime } from "./SignUpNeedMoreTime";

/** Two screens of one place: the bank takes its time, or there is an issue. */
export const SignUpStatus = () =>
	useMoneyManagementContext().onboardingChecks.isInPendingState ? (
		<SignUpNeedMoreTime />
	) : (
		<SignUpError />
	);
