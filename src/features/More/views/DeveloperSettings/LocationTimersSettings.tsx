import { useIntl } from "react-intl";
import { View } from "react-native";
import type { GeolocationAccuracy } from "@/platform/geofences";
import { Button, buildThemedStyles, Heading, Option, Select, Switch } from "@/tessaline";
import {
	emailDeviceLogs,
	type LocationTimerSettings,
	writeLocationTimerSettingsToStorage,
} from "@/utils/geolocation";
import { messages } from "./messages";

/** The levels by name. On Android, two of them have the same effect as a neighbouring one. */
export const accuracyDict: Record<string, GeolocationAccuracy> = {
	lowest: "Lowest",
	veryLow: "VeryLow",
	low: "Low",
	medium: "Medium",
	navigation: "Navigation",
	high: "High",
};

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
			<Select
				label={formatMessage(messages.desiredAccuracy)}
				value={settings.desiredAccuracy}
				onChange={(accuracy) =>
					writeLocationTimerSettingsToStorage("desiredAccuracy", accuracy as GeolocationAccuracy)
				}
			>
				{Object.entries(accuracyDict).map(([name, accuracy]) => (
					<Option key={name} value={accuracy}>
						{name}
					</Option>
				))}
			</Select>
			<Button
				type="secondary"
				label={formatMessage(messages.emailLogsButton)}
				onPress={emailDeviceLogs}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({ section: { gap: tokens["space-base"] } }));
