import { useRef } from "react";
import { useIntl } from "react-intl";
import { ScrollView, View } from "react-native";
import { Announced, Button, buildThemedStyles, Text } from "@/tessaline";
import { messages } from "../../messages";
import type { TaskQuestion } from "../events";

/** The card grows over the screen: a finger that was on its way there hasn't read anything. */
const READING = 600;

/** What the assistant wants to do, word by word, and the only button that lets it. */
export function TaskQuestionPart({ task, decide }: TaskQuestion) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const shownAt = useRef(Date.now());
	return (
		<Announced style={styles.question}>
			<Text emphasis="strong">{formatMessage(messages.confirmTask)}</Text>
			<ScrollView style={styles.task}>
				<Text>{task}</Text>
			</ScrollView>
			<View style={styles.buttons}>
				<View style={styles.button}>
					<Button
						label={formatMessage(messages.declineTask)}
						variation="cancel"
						onPress={() => decide(false)}
					/>
				</View>
				<View style={styles.button}>
					<Button
						label={formatMessage(messages.doTask)}
						accessibilityHint={task}
						onPress={() => {
							if (Date.now() - shownAt.current > READING) decide(true);
						}}
					/>
				</View>
			</View>
		</Announced>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	question: {
		gap: tokens["space-small"],
		padding: tokens["space-base"],
		paddingTop: 0,
		backgroundColor: tokens["color-surface"],
	},
	task: { maxHeight: 240, flexGrow: 0 },
	buttons: { flexDirection: "row", gap: tokens["space-small"] },
	button: { flex: 1 },
}));
