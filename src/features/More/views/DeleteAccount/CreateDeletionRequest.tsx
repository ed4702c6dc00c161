import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Heading, InputText, Text } from "@/tessaline";
import { FaqLink } from "./FaqLink";
import { messages } from "./messages";

interface CreateDeletionRequestProps {
	confirmation: string;
	onChange: (text: string) => void;
}

/** Explains what is lost, and when, before the request can be made. */
export function CreateDeletionRequest({ confirmation, onChange }: CreateDeletionRequestProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	return (
		<>
			<View style={styles.section}>
				<Heading>{formatMessage(messages.loseAccessWarningHeader)}</Heading>
				<Text>{formatMessage(messages.loseAccessWarningBody)}</Text>
			</View>
			<View style={styles.section}>
				<Heading>{formatMessage(messages.informationRemovalWarningHeader)}</Heading>
				<Text>{formatMessage(messages.informationRemovalWarningBody)}</Text>
				<Text>{formatMessage(messages.informationRemovalBackupReminderBody)}</Text>
			</View>
			<FaqLink />
			<InputText
				placeholder={formatMessage(messages.typeDeletePrompt)}
				value={confirmation}
				onChangeText={onChange}
				autoCapitalize="characters"
				autoCorrect={false}
			/>
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({ section: { gap: tokens["space-small"] } }));
