/*
 * Greets the user and names the company being set up, fading in first and out again before the
 * testimonial takes its place. The parent decides when this text is removed; the delays here only
 * govern how it looks until then.
 */
import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Heading } from "@/tessaline";
import { messages } from "../messages";
import { ANIMATION_TIME, FADE_IN_WELCOME_DELAY, FADE_OUT_WELCOME_DELAY } from "../timing";
import { Fade } from "./Fade";

interface Props {
	account: { name: string };
	user: { firstName: string; name: string };
}

/**
 * The greeting falls back to the full name when firstName is empty, not just when it is missing.
 */
export function LoadingWelcomeText({ account, user }: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const settingUpText = formatMessage(messages.settingUp, { accountName: account.name });
	// Keeps the dots together, with the last word before them.
	const settingUpTextWithoutLooseDots = settingUpText.replaceAll(" .", "\u00A0.");
	// Fade counts fadeOutDelay from the end of the fade-in, which itself lasts ANIMATION_TIME.
	// Taking that off makes the fade-out begin FADE_IN_WELCOME_DELAY + FADE_OUT_WELCOME_DELAY
	// after mounting.
	return (
		<Fade
			fadeInDelay={FADE_IN_WELCOME_DELAY}
			fadeOutDelay={FADE_OUT_WELCOME_DELAY - ANIMATION_TIME}
		>
			<View style={styles.texts}>
				<Heading level="title" reverseTheme>
					{formatMessage(messages.welcome, { firstName: user.firstName || user.name })}
				</Heading>
				<Heading level="heading" reverseTheme>
					{settingUpTextWithoutLooseDots}
				</Heading>
			</View>
		</Fade>
	);
}

const useStyles = buildThemedStyles((tokens) => ({ texts: { gap: tokens["space-base"] } }));
