import { NavigationHeader } from "@/components/NavigationHeader";
import { type ParamsOf, useParams } from "@/navigation/routes";
import { TwoFactorAuthenticationSetupView } from "./TwoFactorAuthenticationSetupView";

export function TwoFactorAuthenticationSetupViewLoader() {
	const params: Partial<ParamsOf<"TwoFactorAuthenticationSetupView">> = useParams(
		"TwoFactorAuthenticationSetupView",
	);
	return (
		<>
			<NavigationHeader withStickyOverviewHeader />
			<TwoFactorAuthenticationSetupView phoneNumber={params.phoneNumber} />
		</>
	);
}
