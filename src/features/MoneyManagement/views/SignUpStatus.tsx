import { useMoneyManagementContext } from "../context";
import { SignUpError } from "./SignUpError";
import { SignUpNeedMoreTime } from "./SignUpNeedMoreTime";

/** Either the bank needs more time, or there is an issue. */
export const SignUpStatus = () =>
	useMoneyManagementContext().onboardingChecks.isInPendingState ? (
		<SignUpNeedMoreTime />
	) : (
		<SignUpError />
	);
