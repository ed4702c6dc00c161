import { useEffect } from "react";
import { navigateWhenReady, POS_ONBOARDING_ROUTE } from "@/navigation/routes";
import { clearPOSSignupDeadline, isPOSSignupActive } from "@/utils/posSignupDeadline";

/** Returns to a point-of-sale sign-up that was begun within the last day. */
export function usePOSNavigateWhenEnabled(): void {
	useEffect(() => {
		if (isPOSSignupActive()) void navigateWhenReady({ name: POS_ONBOARDING_ROUTE });
		else clearPOSSignupDeadline();
	}, []);
}
