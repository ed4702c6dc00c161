import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { LoadAndError } from "@/components/LoadAndError";
import { ActivityIndicator, Banner, Content, Switch, Text } from "@/tessaline";
import { messages } from "./messages";
import { RECEPTIONIST_SETTINGS_FIELDS, useReceptionistSettings } from "./useReceptionistSettings";

export function ReceptionistSettings() {
	const { formatMessage } = useIntl();
	const { settings, loading, error, refetch, changeSetting, hasFailed, isSaving } =
		useReceptionistSettings();
	if (!settings)
		return (
			<View style={styles.waiting}>
				<LoadAndError loading={loading} error={error} onRetry={refetch} />
			</View>
		);
	return (
		<>
			{hasFailed ? <Banner type="error">{formatMessage(messages.updateError)}</Banner> : null}
			<Content>
				<View style={styles.heading}>
					<Text emphasis="strong">{formatMessage(messages.toggleHeader)}</Text>
					{isSaving ? (
						<ActivityIndicator size="small" accessibilityLabel={formatMessage(messages.saving)} />
					) : null}
				</View>
				{RECEPTIONIST_SETTINGS_FIELDS.map((field) => (
					<Switch
						key={field}
						label={formatMessage(messages[field])}
						value={settings[field]}
						onValueChange={(value) => void changeSetting(field, value)}
					/>
				))}
			</Content>
		</>
	);
}

const styles = StyleSheet.create({
	waiting: { minHeight: 200 },
	heading: { flexDirection: "row", justifyContent: "space-between" },
});
