import { useIntl } from "react-intl";
import { View } from "react-native";
import { tabAfterError } from "@/navigation/routes";
import { useUserContext } from "@/providers/User";
import { Button, buildThemedStyles, Heading, Icon, Text } from "@/tessaline";
import { buttons, descriptions, title } from "./messages";

interface ErrorFallbackProps {
	/** Leaves the failed screen by `navigateAwayFromError`. */
	onRetry: () => void;
}

/** Replaces a screen that has crashed. */
export function ErrorFallback({ onRetry }: ErrorFallbackProps) {
	const { formatMessage } = useIntl();
	const { user } = useUserContext();
	const styles = useStyles();
	const exitTab = tabAfterError(user.admin);
	return (
		<View style={styles.screen}>
			<View style={styles.icon}>
				<Icon name="alert" size="large" color="blue" />
			</View>
			<Heading level="subtitle" align="center">
				{formatMessage(title.wentWrong)}
			</Heading>
			<View style={styles.description}>
				<Text align="center">{formatMessage(descriptions[exitTab])}</Text>
			</View>
			<View style={styles.button}>
				<Button
					label={formatMessage(buttons[exitTab])}
					type="primary"
					variation="work"
					fullWidth={false}
					onPress={onRetry}
				/>
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: {
		flex: 1,
		width: "100%",
		padding: tokens["space-base"],
		justifyContent: "center",
		backgroundColor: tokens["color-surface"],
	},
	icon: { alignItems: "center", marginVertical: tokens["space-small"] },
	description: { marginVertical: tokens["space-small"] },
	button: { flexDirection: "row", justifyContent: "center" },
}));
