import { type RouteProp, useRoute } from "@react-navigation/native";
import type { RouteParams } from "@/navigation/routes";
import { useAccountContext } from "@/providers/Account";
import { useUserContext } from "@/providers/User";
import { getIndustryLoadingImage } from "./byIndustry";
import { ModularOnboardingLoadingScreen } from "./ModularOnboardingLoadingScreen";

type Route = RouteProp<{ Screen: RouteParams["ModularOnboardingLoadingScreen"] | undefined }>;

export function ModularOnboardingLoadingScreenLoader() {
	const { account: known } = useAccountContext();
	const { user } = useUserContext();
	const account = useRoute<Route>().params?.account ?? known;
	return (
		<ModularOnboardingLoadingScreen
			account={account}
			user={user}
			loadingImage={getIndustryLoadingImage(account.industry)}
		/>
	);
}
