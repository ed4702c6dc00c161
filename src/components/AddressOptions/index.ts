export { MAP_APP_LAUNCH_BEHAVIOUR_KEY } from "@/utils/storage";
export { AddressOptions } from "./AddressOptions";
export { AddressOptionsSheet } from "./AddressOptionsSheet";
export type { Address } from "./addressTexts";
export {
	handleMapAppLaunchBehaviour,
	MapAppLaunchBehaviour,
	showMapAppPreferencesAlert,
} from "./launchPreference";
export {
	DEFAULT_MAP_APP,
	determineAvailableMapApps,
	getDestinationFromAddress,
	MAP_APPS,
	MapApp,
	openMapURL,
	useMapApps,
} from "./mapApps";
export { copyAddressToClipboard, useAddressActions } from "./useAddressActions";
export {
	InitialAction,
	PostTappingAction,
	usePropertyDetailsTrackingEvents,
} from "./usePropertyDetailsTrackingEvents";
