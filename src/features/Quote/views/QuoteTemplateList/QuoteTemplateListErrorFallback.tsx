import { useIntl } from "react-intl";
import { View } from "react-native";
import { Button, buildThemedStyles, Heading, Icon, Text } from "@/tessaline";
import { messages } from "./messages";

/** Shown if the templates couldn't be loaded. A quote can be created without one. */
export function QuoteTemplateListErrorFallback({ onRetry }: { onRetry: () => void }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	return (
		<View style={styles.screen}>
			<Icon name="alert" size="large" color="blue" />
			<Heading align="center">{formatMessage(messages.errorTitle)}</Heading>
			<Text align="center">{formatMessage(messages.errorDescription)}</Text>
			<Button
				label={formatMessage(messages.createWithoutTemplate)}
				fullWidth={false}
				onPress={onRetry}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: {
		flex: 1,
		alignItems: "center",
		justifyContent: "center",
		gap: tokens["space-base"],
		padding: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
	},
}));
