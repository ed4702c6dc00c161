import { open, POS_HOME_ROUTE, POS_HOME_TAB_ROUTE } from "@/navigation/routes";

/** Closes everything above the tabs. */
export const goBackToPOSHome = (): void =>
	void open(POS_HOME_TAB_ROUTE, { screen: POS_HOME_ROUTE });
