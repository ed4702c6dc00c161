import { useNavigateOnConnectBankAccountSuccess } from "../../hooks/useNavigateOnConnectBankAccountSuccess";
import { PlaidLaunch } from "./PlaidLaunch";

export function PlaidLaunchLoader() {
	const { onConnectSuccess } = useNavigateOnConnectBankAccountSuccess();
	return <PlaidLaunch onConnectSuccess={onConnectSuccess} />;
}
