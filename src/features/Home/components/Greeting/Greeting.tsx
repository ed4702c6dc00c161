import { useIntl } from "react-intl";
import { View } from "react-native";
import { useUserContext } from "@/providers/User";
import { buildThemedStyles, Heading } from "@/tessaline";
import { messages } from "./messages";

/** The greeting at an hour of the phone's clock, since it is for the person who holds the phone. */
export function greetingAt(hour: number): keyof typeof messages {
	if (hour >= 3 && hour < 12) return "goodMorning";
	return hour >= 12 && hour < 18 ? "goodAfternoon" : "goodEvening";
}

export function Greeting() {
	const { formatMessage } = useIntl();
	const { firstName } = useUserContext().user;
	const styles = useStyles();
	const greeting = formatMessage(messages[greetingAt(new Date().getHours())]);
	return (
		<View style={styles.container}>
			<Heading level="title">{firstName ? `${greeting}, ${firstName}` : greeting}</Heading>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	container: {
		paddingHorizontal: tokens["space-base"],
		paddingTop: tokens["space-small"],
		paddingBottom: tokens["space-base"],
	},
}));
