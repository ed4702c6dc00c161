import { useState } from "react";
import { useIntl } from "react-intl";
import { NavigationHeader } from "@/components/NavigationHeader";
import { GEOLOCATION_CACHE_KEY, readLocationTimerSettingsFromStorage } from "@/utils/geolocation";
import { useLocalStorageObjectListener } from "@/utils/storage";
import { DeveloperSettings } from "./DeveloperSettings";
import { messages } from "./messages";

/** The controls of the screen write into the phone's storage, from where the changed settings come back. */
export function DeveloperSettingsLoader() {
	const { formatMessage } = useIntl();
	const [settings, setSettings] = useState(readLocationTimerSettingsFromStorage);
	useLocalStorageObjectListener(GEOLOCATION_CACHE_KEY, () =>
		setSettings(readLocationTimerSettingsFromStorage()),
	);
	return (
		<>
			<NavigationHeader title={formatMessage(messages.headerSettings)} />
			<DeveloperSettings settings={settings} />
		</>
	);
}
