import { useBriskoPaymentsValuePropositions } from "@/hooks/useBriskoPaymentsValuePropositions";
import { SetUpHeader } from "../../navigation";
import { LandingScreen } from "./LandingScreen";
import { useGetLandingScreenData } from "./useGetLandingScreenData";

export function LandingScreenLoader() {
	const landingScreenData = useGetLandingScreenData();
	const { briskoPaymentsValueProposition, loading } = useBriskoPaymentsValuePropositions();
	return (
		<>
			<SetUpHeader />
			<LandingScreen
				loading={
					loading || landingScreenData.planTierDataLoading || landingScreenData.feesDataLoading
				}
				error={landingScreenData.planTierDataError ?? landingScreenData.feesDataError}
				onRetry={landingScreenData.retry}
				countryCode={landingScreenData.countryCode}
				planTier={landingScreenData.planTier}
				feesData={landingScreenData.feesData}
				valueProposition={briskoPaymentsValueProposition}
			/>
		</>
	);
}
