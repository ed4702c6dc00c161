import { useState } from "react";
import { useIntl } from "react-intl";
import { NavigationHeader } from "@/components/NavigationHeader";
import { GEOLOCATION_CACHE_KEY, readLocationTimerSettingsFromStorage } from "@/utils/geolocation";
import { useLocalStorageObjectListener } from "@/utils/storage";
import { DeveloperSettings } from "./DeveloperSettings";
import { messages } from "./messages";

/** Shows the stored settings, and follows when this screen changes them. */
export function DeveloperSettingsLoader() {
	const { formatMessage } = useIntl();
	const [, redraw] = useState({});
	useLocalStorageObjectListener(GEOLOCATION_CACHE_KEY, () => redraw({}));
	return (
		<>
			<NavigationHeader title={formatMessage(messages.headerSettings)} />
			<DeveloperSettings settings={readLocationTimerSettingsFromStorage()} />
		</>
	);
}
