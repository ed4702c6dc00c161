import { useBriskoPaymentsValuePropositions } from "@/hooks/useBriskoPaymentsValuePropositions";
import { SetUpHeader } from "../../navigation";
import { LandingScreen } from "./LandingScreen";
import { useGetLandingScreenData } from "./useGetLandingScreenData";

export function LandingScreenLoader() {
	const data = useGetLandingScreenData();
	const { briskoPaymentsValueProposition, loading } = useBriskoPaymentsValuePropositions();
	return (
		<>
			<SetUpHeader />
			<LandingScreen
				loading={loading || data.planTierDataLoading || data.feesDataLoading}
				error={data.planTierDataError ?? data.feesDataError}
				onRetry={data.retry}
				countryCode={data.countryCode}
				planTier={data.planTier}
				feesData={data.feesData}
				valueProposition={briskoPaymentsValueProposition}
			/>
		</>
	);
}
