import { useIntl } from "react-intl";
import { View } from "react-native";
import { Button, buildThemedStyles, Heading, Switch } from "@/tessaline";
import {
	emailDeviceLogs,
	type LocationTimerSettings,
	writeLocationTimerSettingsToStorage,
} from "@/utils/geolocation";
import { messages } from "./messages";

export function LocationTimersSettings({ settings }: { settings: LocationTimerSettings }) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	return (
		<View style={styles.section}>
			<Heading level="subHeading">{formatMessage(messages.headerLocationTimers)}</Heading>
			<Switch
				label={formatMessage(messages.debug)}
				description={formatMessage(messages.debugDescription)}
				value={settings.debug}
				onValueChange={(isOn) => writeLocationTimerSettingsToStorage("debug", isOn)}
			/>
			<Button
				type="secondary"
				label={formatMessage(messages.emailLogsButton)}
				onPress={emailDeviceLogs}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({ section: { gap: tokens["space-base"] } }));
