import type { NavigationState, PartialState } from "@react-navigation/native";
import { navigationRef } from "@/navigation/routes/navigationRef";
import { screenPrivacy } from "@/platform/screenPrivacy";
import type { MonitoredApp } from "@/platform/telemetry/services";
import { buildConfiguration } from "@/providers/Datadog";

const configuration = buildConfiguration();
const maskedScreens = new Set<string>(configuration.sessionReplay.maskedScreens);

type State = NavigationState | PartialState<NavigationState>;

/** Whether a masked screen may be visible. The screens below a sheet count as visible too. */
function isMasked({ type, index = 0, routes }: State): boolean {
	const visibleRoutes =
		type === "tab" ? routes.slice(index, index + 1) : routes.slice(0, index + 1);
	return visibleRoutes.some(
		({ name, state }) => maskedScreens.has(name) || (state && isMasked(state)),
	);
}

export const monitoredApp: MonitoredApp = {
	configuration,
	onOpen(onNavigator) {
		const reportNavigator = () => {
			if (navigationRef.current) onNavigator(navigationRef.current);
		};
		if (navigationRef.isReady()) reportNavigator();
		else navigationRef.addListener("ready", reportNavigator);
	},
	onPress(listener) {
		globalThis.TESSALINE_ENV = { ...globalThis.TESSALINE_ENV, pressed: listener };
	},
	onPrivacy(listener) {
		let wasPrivate: boolean | undefined;
		const reportPrivacy = () => {
			const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
			const isScreenMasked = state !== undefined && isMasked(state);
			const isPrivate = isScreenMasked || screenPrivacy.isHidden();
			if (isPrivate !== wasPrivate) listener(isPrivate);
			wasPrivate = isPrivate;
		};
		reportPrivacy();
		navigationRef.addListener("state", reportPrivacy);
		screenPrivacy.listen(reportPrivacy);
	},
};
