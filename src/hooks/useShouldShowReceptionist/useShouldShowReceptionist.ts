import { useScreenRights } from "@/hooks/useScreenRights";
import { RECEPTIONIST_DASHBOARD_ROUTE } from "@/navigation/routes";

export function useShouldShowReceptionist(): { shouldShowReceptionist: boolean } {
	return { shouldShowReceptionist: useScreenRights().mayOpen(RECEPTIONIST_DASHBOARD_ROUTE) };
}
