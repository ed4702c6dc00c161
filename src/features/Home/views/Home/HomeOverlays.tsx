import { PreReviewPrompt } from "@/features/AppReview/forScreens";
import { LazyPayoutAccountOverlay } from "@/features/BriskoPayments";
import { DesktopPromotion } from "@/features/FeatureHighlights";
import { HOME_ROUTE } from "@/navigation/routes";
import { WarnUpgrade } from "../../components/WarnUpgrade";
import { useHomeContext } from "../../context";

/** Closed until a card or the app itself opens one. */
export function HomeOverlays() {
	const { desktopPromotionOverlayRef, payoutAccountOverlayRef } = useHomeContext();
	return (
		<>
			<DesktopPromotion overlayRef={desktopPromotionOverlayRef} />
			<LazyPayoutAccountOverlay
				contentOverlayRef={payoutAccountOverlayRef}
				returnToScreen={HOME_ROUTE}
			/>
			<WarnUpgrade />
			<PreReviewPrompt />
		</>
	);
}
