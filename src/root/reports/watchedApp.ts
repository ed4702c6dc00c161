import type { NavigationState, PartialState } from "@react-navigation/native";
import { navigationRef } from "@/navigation/routes/navigationRef";
import { screenPrivacy } from "@/platform/screenPrivacy";
import type { WatchedApp } from "@/platform/telemetry/services";
import { buildConfiguration } from "@/providers/Datadog";

const configuration = buildConfiguration();
const masked = new Set<string>(configuration.sessionReplay.maskedScreens);

type State = NavigationState | PartialState<NavigationState>;

/** Whether a masked screen may be visible. The screens below a sheet count as visible too. */
function isMasked({ type, index = 0, routes }: State): boolean {
	const seen = type === "tab" ? routes.slice(index, index + 1) : routes.slice(0, index + 1);
	return seen.some(({ name, state }) => masked.has(name) || (state && isMasked(state)));
}

export const watchedApp: WatchedApp = {
	configuration,
	onOpen(follow) {
		const open = () => navigationRef.current && follow(navigationRef.current);
		if (navigationRef.isReady()) open();
		else navigationRef.addListener("ready", open);
	},
	onPress(tell) {
		globalThis.TESSALINE_ENV = { ...globalThis.TESSALINE_ENV, pressed: tell };
	},
	onPrivacy(tell) {
		let before: boolean | undefined;
		const check = () => {
			const state = navigationRef.isReady() && navigationRef.getRootState();
			const isPrivate = screenPrivacy.isHidden() || Boolean(state && isMasked(state));
			if (isPrivate !== before) tell(isPrivate);
			before = isPrivate;
		};
		check();
		navigationRef.addListener("state", check);
		screenPrivacy.listen(check);
	},
};
