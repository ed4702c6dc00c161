import { useIntl } from "react-intl";
import { View } from "react-native";
import { PressableLine } from "@/components/PressableLine";
import { buildThemedStyles, Text } from "@/tessaline";
import { FooterFrame } from "../../components/FooterFrame";
import { SignUpSocialButtons } from "../../components/SignUpSocialButtons";
import { messages } from "../../messages";

interface Props {
	setFooterHeight: (height: number) => void;
	handleLoginPress: () => void;
	handleGoogleSignUpPress: () => void;
	handleAppleSignUpPress: () => void;
}

export function Auth0SignUpFooter({
	setFooterHeight,
	handleLoginPress,
	handleGoogleSignUpPress,
	handleAppleSignUpPress,
}: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	return (
		<FooterFrame
			buttonText={formatMessage(messages.auth0FormSubmitButtonLabel)}
			setFooterHeight={setFooterHeight}
		>
			<PressableLine
				text={formatMessage(messages.auth0LoginText)}
				action={formatMessage(messages.auth0LoginCTA)}
				onPress={handleLoginPress}
				testID={messages.auth0LoginCTA.id}
			/>
			<View style={styles.divider}>
				<View style={styles.rule} />
				<Text level="textSupporting" variation="textSecondary">
					{formatMessage(messages.orText)}
				</Text>
				<View style={styles.rule} />
			</View>
			<SignUpSocialButtons
				handleGoogleLoginPress={handleGoogleSignUpPress}
				handleAppleLoginPress={handleAppleSignUpPress}
			/>
		</FooterFrame>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	divider: {
		flexDirection: "row",
		alignItems: "center",
		width: "100%",
		gap: tokens["space-small"],
	},
	rule: { flex: 1, height: tokens["border-base"], backgroundColor: tokens["color-border"] },
}));
