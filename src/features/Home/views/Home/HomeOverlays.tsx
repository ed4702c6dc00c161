import { DesktopPromotion } from "@/features/FeatureHighlights";
import { WarnUpgrade } from "../../components/WarnUpgrade";
import { useHomeContext } from "../../context";

/** Closed until a card or the app itself opens one. */
export function HomeOverlays() {
	const { desktopPromotionOverlayRef } = useHomeContext();
	return (
		<>
			<DesktopPromotion overlayRef={desktopPromotionOverlayRef} />
			<WarnUpgrade />
		</>
	);
}
