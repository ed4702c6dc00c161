import { type RouteProp, useRoute } from "@react-navigation/native";
import { NavigationHeader } from "@/components/NavigationHeader";
import type { RouteParams } from "@/navigation/routes";
import { TwoFactorAuthenticationSetupView } from "./TwoFactorAuthenticationSetupView";

type Route = RouteProp<{ Screen: RouteParams["TwoFactorAuthenticationSetupView"] }>;

export function TwoFactorAuthenticationSetupViewLoader() {
	const { params } = useRoute<Route>();
	return (
		<>
			<NavigationHeader withStickyOverviewHeader />
			<TwoFactorAuthenticationSetupView phoneNumber={params?.phoneNumber} />
		</>
	);
}
