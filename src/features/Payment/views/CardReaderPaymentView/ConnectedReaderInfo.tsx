import { useIntl } from "react-intl";
import { View } from "react-native";
import type { ReaderInfo } from "@/platform/cardReader";
import { buildThemedStyles, Icon, Text } from "@/tessaline";
import { messages } from "./messages";
import { formatBatteryLevel, formatMaskedSerialNumber } from "./readerFormats";

const LOW_BATTERY_LEVEL = 0.5;

/** The reader's number and battery. The row keeps its height while there is no reader. */
export function ConnectedReaderInfo({ serialNumber, batteryLevel = 0 }: ReaderInfo) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const isLow = batteryLevel <= LOW_BATTERY_LEVEL;
	return (
		<View style={styles.row}>
			{serialNumber && batteryLevel > 0 ? (
				<>
					<Text level="textSupporting" variation="subdued">
						{formatMessage(messages.connectedReader, {
							serial: formatMaskedSerialNumber(serialNumber),
						})}
					</Text>
					<Icon name="battery" size="small" color={isLow ? "critical" : "greyBlue"} />
					<Text level="textSupporting" variation={isLow ? "error" : "subdued"}>
						{formatBatteryLevel(batteryLevel)}
					</Text>
				</>
			) : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: {
		flexDirection: "row",
		alignItems: "center",
		justifyContent: "center",
		gap: tokens["space-small"],
		minHeight: tokens["space-large"],
	},
}));
