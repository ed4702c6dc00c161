/*
 * Gathers the account, the user and the industry's picture for the loading screen, which itself
 * reads no context for them.
 */
import { useParams } from "@/navigation/routes";
import { useAccountContext } from "@/providers/Account";
import { useUserContext } from "@/providers/User";
import { getIndustryLoadingImage } from "./industryContents";
import { ModularOnboardingLoadingScreen } from "./ModularOnboardingLoadingScreen";

export function ModularOnboardingLoadingScreenLoader() {
	const { account: loadedAccount } = useAccountContext();
	const { user } = useUserContext();
	const { account: savedAccount } = useParams("ModularOnboardingLoadingScreen");
	// An account passed with the route wins over the one in the context, which serves only when
	// the parameter is null or undefined.
	const account = savedAccount ?? loadedAccount;
	return (
		<ModularOnboardingLoadingScreen
			account={account}
			user={user}
			loadingImage={getIndustryLoadingImage(account.industry)}
		/>
	);
}
