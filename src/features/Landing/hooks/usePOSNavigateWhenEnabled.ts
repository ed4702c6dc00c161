import { useEffect } from "react";
import { navigateWhenReady, POS_ONBOARDING_ROUTE } from "@/navigation/routes";
import { clearPOSSignupDeadline, isPOSSignupActive } from "@/utils/posSignupDeadline";

/** Leads back to a sign-up for the point of sale that was begun within the last day. */
export function usePOSNavigateWhenEnabled(): void {
	useEffect(() => {
		if (isPOSSignupActive()) navigateWhenReady({ name: POS_ONBOARDING_ROUTE });
		else clearPOSSignupDeadline();
	}, []);
}
