import { type MessageDescriptor, useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Heading } from "@/tessaline";
import { messages } from "../messages";
import { ANIMATION_TIME, FADE_IN_WELCOME_DELAY, FADE_OUT_WELCOME_DELAY } from "../timing";
import { Fade } from "./Fade";

interface Props {
	account: { name: string };
	user: { firstName: string; name: string };
}

const welcome: MessageDescriptor = messages.welcome;
const settingUp: MessageDescriptor = messages.settingUp;

export function LoadingWelcomeText({ account, user }: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	return (
		<Fade delay={FADE_IN_WELCOME_DELAY} stay={FADE_OUT_WELCOME_DELAY - ANIMATION_TIME}>
			<View style={styles.texts}>
				<Heading level="title" reverseTheme>
					{formatMessage(welcome, { firstName: user.firstName || user.name })}
				</Heading>
				<Heading level="heading" reverseTheme>
					{/* Keeps the dots together, with the last word before them. */}
					{formatMessage(settingUp, { accountName: account.name }).replaceAll(" .", "\u00A0.")}
				</Heading>
			</View>
		</Fade>
	);
}

const useStyles = buildThemedStyles((tokens) => ({ texts: { gap: tokens["space-base"] } }));
