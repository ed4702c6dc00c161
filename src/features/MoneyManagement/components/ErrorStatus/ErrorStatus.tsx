import { useIntl } from "react-intl";
import { View } from "react-native";
import { failureAnimation } from "@/components/ActionStatus";
import { Animation } from "@/platform/animation";
import { Announced, Button, buildThemedStyles, Heading, Text } from "@/tessaline";
import { messages } from "./messages";

export interface ErrorStatusProps {
	title?: string;
	message?: string;
	actionLabel?: string;
	/** The only effect of the button. */
	onActionPress?: () => void;
	loading?: boolean;
}

/** An error with an animated icon, and a button to go on. */
export function ErrorStatus({
	title,
	message,
	actionLabel,
	onActionPress,
	loading = false,
}: ErrorStatusProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	return (
		<View style={styles.column}>
			<Announced style={styles.texts}>
				<Animation source={failureAnimation} size={80} testID="MoneyManagementErrorAnimation" />
				{title ? (
					<Heading level="subHeading" align="center">
						{title}
					</Heading>
				) : null}
				{message ? (
					<Text variation="subdued" align="center">
						{message}
					</Text>
				) : null}
			</Announced>
			{onActionPress ? (
				<Button
					label={actionLabel || formatMessage(messages.buttonLabel)}
					onPress={onActionPress}
					loading={loading}
				/>
			) : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	column: { gap: tokens["space-large"], padding: tokens["space-base"] },
	texts: { alignItems: "center", gap: tokens["space-small"] },
}));
