import { useIntl } from "react-intl";
import { View } from "react-native";
import { Announced, Button, buildThemedStyles, Heading, Text } from "@/tessaline";
import { messages } from "./messages";
import { formatMaskedSerialNumber } from "./readerFormats";

interface ReaderChoiceProps {
	serialNumbers: readonly string[];
	onChooseReader: (serialNumber: string) => void;
}

/** Asks which of several readers nearby belongs to the user. */
export function ReaderChoice({ serialNumbers, onChooseReader }: ReaderChoiceProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	return (
		<>
			<Announced style={styles.texts}>
				<Heading level="subtitle" align="center">
					{formatMessage(messages.chooseReader)}
				</Heading>
				<Text variation="subdued" align="center">
					{formatMessage(messages.chooseReaderDetail)}
				</Text>
			</Announced>
			<View style={styles.readers}>
				{serialNumbers.map((serialNumber) => (
					<Button
						key={serialNumber}
						type="secondary"
						label={formatMessage(messages.connectedReader, {
							serial: formatMaskedSerialNumber(serialNumber),
						})}
						onPress={() => onChooseReader(serialNumber)}
					/>
				))}
			</View>
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	texts: { gap: tokens["space-small"], minHeight: 90 },
	readers: { width: "100%", gap: tokens["space-small"] },
}));
