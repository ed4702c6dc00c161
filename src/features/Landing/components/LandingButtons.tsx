import { useRef } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { AfterFirstFrame } from "@/components/AfterFirstFrame";
import { Button, buildThemedStyles, type ContentOverlayHandle } from "@/tessaline";
import { AMPLITUDE_SOFT_LANDING_CTA, recordEvent } from "@/utils/analytics";
import { useLegacyOrAuth0Login } from "../hooks/useLegacyOrAuth0Login";
import { useLegacyOrAuth0SignUp } from "../hooks/useLegacyOrAuth0SignUp";
import { messages } from "../messages";
import { JoinTeamOverlay } from "./JoinTeamOverlay";

const trackButtonPress = (destination: string) =>
	recordEvent({
		name: AMPLITUDE_SOFT_LANDING_CTA,
		customAttributes: { destination },
		sendToAmplitude: true,
	});

export function LandingButtons({ onSignUpPress }: { onSignUpPress: () => void }) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const joinTeamOverlayRef = useRef<ContentOverlayHandle>(null);
	const { auth0SignUpEnabled } = useLegacyOrAuth0SignUp();
	const { loading, handleLoginPress, auth0LoginEnabled } = useLegacyOrAuth0Login();
	return (
		<View style={styles.buttons}>
			<Button
				label={formatMessage(messages.signUpLabel)}
				testID="LandingSignUp"
				disabled={loading}
				onPress={() => {
					trackButtonPress(auth0SignUpEnabled ? "auth0_signup" : "signup");
					onSignUpPress();
				}}
			/>
			<Button
				type="secondary"
				label={formatMessage(messages.logInLabel)}
				accessibilityLabel={formatMessage(messages.logInAccessibilityLabel)}
				testID="LandingLogIn"
				loading={loading}
				onPress={() => {
					trackButtonPress(auth0LoginEnabled ? "auth0_login" : "login");
					void handleLoginPress();
				}}
			/>
			<Button
				type="tertiary"
				size="small"
				label={formatMessage(messages.joinTeamLabel)}
				testID="LandingJoinTeam"
				disabled={loading}
				onPress={() => {
					trackButtonPress("jointeam");
					joinTeamOverlayRef.current?.open();
				}}
			/>
			<AfterFirstFrame>
				{() => <JoinTeamOverlay joinTeamOverlayRef={joinTeamOverlayRef} />}
			</AfterFirstFrame>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	buttons: { gap: tokens["space-small"], padding: tokens["space-base"] },
}));
