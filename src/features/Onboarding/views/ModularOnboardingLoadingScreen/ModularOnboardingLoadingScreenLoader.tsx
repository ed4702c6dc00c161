import { useParams } from "@/navigation/routes";
import { useAccountContext } from "@/providers/Account";
import { useUserContext } from "@/providers/User";
import { getIndustryLoadingImage } from "./byIndustry";
import { ModularOnboardingLoadingScreen } from "./ModularOnboardingLoadingScreen";

export function ModularOnboardingLoadingScreenLoader() {
	const { account: known } = useAccountContext();
	const { user } = useUserContext();
	const account = useParams("ModularOnboardingLoadingScreen").account ?? known;
	return (
		<ModularOnboardingLoadingScreen
			account={account}
			user={user}
			loadingImage={getIndustryLoadingImage(account.industry)}
		/>
	);
}
