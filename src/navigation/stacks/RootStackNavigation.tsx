import { LayoutProvider } from "../layout/LayoutProvider";
import { MAIN_TABS_ROUTE } from "../routes";
import { SignedInNews } from "../SignedInNews";
import { MainTabs } from "../tabs/MainTabs";
import { createStack } from "./screens";

const RootStack = createStack(["root", "rootModal"], undefined, { [MAIN_TABS_ROUTE]: MainTabs });

/** Everything a signed-in person sees: the tabs, and above them each form, picker and flow. */
export const RootStackNavigation = () => (
	<LayoutProvider>
		<RootStack />
		<SignedInNews />
	</LayoutProvider>
);
