import { useIntl } from "react-intl";
import { View } from "react-native";
import { PressableLine } from "@/components/PressableLine";
import { open, SIGN_UP_ROUTE } from "@/navigation/routes";
import { Button, buildThemedStyles } from "@/tessaline";
import { messages } from "../messages";

interface Props {
	setFooterHeight: (height: number) => void;
	googleSSOButtonVisibility: boolean;
	onGooglePress: () => void;
}

/** The login's other options. */
export function LoginFooter({ setFooterHeight, googleSSOButtonVisibility, onGooglePress }: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	return (
		<View
			style={styles.footer}
			testID="logInFooter-container"
			onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
		>
			{googleSSOButtonVisibility ? (
				<Button
					variation="cancel"
					icon="google"
					label={formatMessage(messages.logInWithGoogleLabel)}
					testID={messages.logInWithGoogleLabel.id}
					onPress={onGooglePress}
				/>
			) : null}
			<PressableLine
				text={formatMessage(messages.signUpTextLabel)}
				action={formatMessage(messages.signUpLabel)}
				onPress={() => open(SIGN_UP_ROUTE)}
				testID={messages.signUpLabel.id}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	footer: {
		gap: tokens["space-small"],
		paddingHorizontal: tokens["space-base"],
		paddingBottom: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
	},
}));
