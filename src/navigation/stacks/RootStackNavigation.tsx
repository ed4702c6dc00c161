import { lazyNavigator, MAIN_TABS_ROUTE } from "../routes";
import { createStack } from "./screens";

/** Everything a signed-in person sees: the tabs, and above them each form, picker and flow. */
export const RootStackNavigation = createStack(["root", "rootModal"], undefined, {
	[MAIN_TABS_ROUTE]: lazyNavigator(async () => (await import("../tabs/MainTabs")).MainTabs),
});
