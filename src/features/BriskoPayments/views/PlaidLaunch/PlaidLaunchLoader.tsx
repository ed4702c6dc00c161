import { useNavigateOnConnectBankAccountSuccess } from "../../hooks/useNavigateOnConnectBankAccountSuccess";
import { PlaidLaunch } from "./PlaidLaunch";

export const PlaidLaunchLoader = () => (
	<PlaidLaunch {...useNavigateOnConnectBankAccountSuccess()} />
);
