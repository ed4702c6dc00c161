import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Text } from "@/tessaline";
import { AppBar } from "../../components/AppBar";
import { Greeting } from "../../components/Greeting";
import { messages } from "./messages";

/** Where a signed-in person arrives. */
export function HomeLoader() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	return (
		<>
			<AppBar />
			<View style={styles.home}>
				<Greeting />
				<View style={styles.text}>
					<Text variation="subdued">{formatMessage(messages.cardsToCome)}</Text>
				</View>
			</View>
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	home: { flex: 1, backgroundColor: tokens["color-surface"] },
	text: { paddingHorizontal: tokens["space-base"] },
}));
