import type { IntlShape } from "react-intl";
import { Platform } from "react-native";
import { alerts } from "@/platform/alerts";
import { recordEvent } from "@/utils/analytics";
import { recordError } from "@/utils/logging";
import { MAP_APP_LAUNCH_BEHAVIOUR_KEY, storage, storeOptional } from "@/utils/storage";
import type { Address } from "./addressTexts";
import { MapApp, type MapAppEntry, openMapURL } from "./mapApps";
import { messages } from "./messages";

export enum MapAppLaunchBehaviour {
	AlwaysUseAppleMaps = "Always use Apple Maps",
	AlwaysUseGoogleMaps = "Always use Google Maps",
	AlwaysUseWaze = "Always use Waze",
	LetMeChoose = "LetMeChoose",
}

const appPreferences = [
	{ behaviour: MapAppLaunchBehaviour.AlwaysUseAppleMaps, appName: MapApp.AppleMaps },
	{ behaviour: MapAppLaunchBehaviour.AlwaysUseGoogleMaps, appName: MapApp.GoogleMaps },
	{ behaviour: MapAppLaunchBehaviour.AlwaysUseWaze, appName: MapApp.Waze },
];

const recordDirections = () =>
	recordEvent({
		name: "Get Directions",
		customAttributes: { source: "Visit", platform: "Mobile" },
		sendToAmplitude: true,
	});

/** Handles a tap on an address: opens the remembered map app, or lets the user choose one. */
export function handleMapAppLaunchBehaviour(address: Address, openBottomSheet: () => void): void {
	const behaviour = storage.readString(MAP_APP_LAUNCH_BEHAVIOUR_KEY);
	const preference = appPreferences.find((appPreference) => appPreference.behaviour === behaviour);
	if (!preference) return openBottomSheet();
	recordDirections();
	openMapURL(preference.appName, address);
}

/** Opens the chosen app, and asks whether to remember it. */
export function openChosenApp(
	formatMessage: IntlShape["formatMessage"],
	{ appName }: MapAppEntry,
	address: Address,
): void {
	recordDirections();
	const behaviour = storage.readString(MAP_APP_LAUNCH_BEHAVIOUR_KEY);
	if (behaviour === MapAppLaunchBehaviour.LetMeChoose) return openMapURL(appName, address);
	if (behaviour) recordError(`Invalid map app launch behaviour ${behaviour} from syncStorage.`);
	showMapAppPreferencesAlert(formatMessage, appName, address);
}

export function showMapAppPreferencesAlert(
	formatMessage: IntlShape["formatMessage"],
	appName: string,
	address: Address,
): void {
	const storeAndOpen = (behaviour: MapAppLaunchBehaviour) => {
		storeOptional(MAP_APP_LAUNCH_BEHAVIOUR_KEY, behaviour);
		openMapURL(appName, address);
	};
	const preference = appPreferences.find((appPreference) => appPreference.appName === appName);
	const buttons = [
		{
			text: formatMessage(messages.alwaysUseAlertOption),
			onPress: () => storeAndOpen(preference?.behaviour ?? MapAppLaunchBehaviour.LetMeChoose),
		},
		{
			text: formatMessage(messages.useOnceAlertOption),
			onPress: () => openMapURL(appName, address),
		},
		{
			text: formatMessage(messages.dontAskAgainAlertOption),
			onPress: () => storeAndOpen(MapAppLaunchBehaviour.LetMeChoose),
		},
	];
	alerts.alert(
		formatMessage(messages.saveMapAppPreferenceTitle, { mapAppName: appName }),
		formatMessage(messages.saveMapAppPreferenceDescriptionLabel),
		Platform.OS === "android" ? buttons.reverse() : buttons,
	);
}
