import { useReceiveAttributionMutation } from "@/modules/Authentication/hooks";
import { MAIN_TABS_ROUTE, open } from "@/navigation/routes";

/** Leads from the last slide to the tabs, and sends the service what brought the owner here. */
export function useHomeTransition() {
	const { sendAttribution } = useReceiveAttributionMutation();
	return {
		transitionToHome() {
			void sendAttribution();
			open(MAIN_TABS_ROUTE);
		},
	};
}
