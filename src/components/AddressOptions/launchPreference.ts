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

const remembered: [MapAppLaunchBehaviour, MapApp][] = [
	[MapAppLaunchBehaviour.AlwaysUseAppleMaps, MapApp.AppleMaps],
	[MapAppLaunchBehaviour.AlwaysUseGoogleMaps, MapApp.GoogleMaps],
	[MapAppLaunchBehaviour.AlwaysUseWaze, MapApp.Waze],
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
	const [, app] = remembered.find(([stored]) => stored === behaviour) ?? [];
	if (!app) return openBottomSheet();
	recordDirections();
	openMapURL(app, address);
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
	const open = (behaviour?: MapAppLaunchBehaviour) => () => {
		if (behaviour) storeOptional(MAP_APP_LAUNCH_BEHAVIOUR_KEY, behaviour);
		openMapURL(appName, address);
	};
	const [always] = remembered.find(([, app]) => app === appName) ?? [];
	const buttons = [
		{
			text: formatMessage(messages.alwaysUseAlertOption),
			onPress: open(always ?? MapAppLaunchBehaviour.LetMeChoose),
		},
		{ text: formatMessage(messages.useOnceAlertOption), onPress: open() },
		{
			text: formatMessage(messages.dontAskAgainAlertOption),
			onPress: open(MapAppLaunchBehaviour.LetMeChoose),
		},
	];
	alerts.alert(
		formatMessage(messages.saveMapAppPreferenceTitle, { mapAppName: appName }),
		formatMessage(messages.saveMapAppPreferenceDescriptionLabel),
		Platform.OS === "android" ? buttons.reverse() : buttons,
	);
}
