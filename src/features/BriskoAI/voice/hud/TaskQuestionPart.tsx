import { useRef, useState } from "react";
import { useIntl } from "react-intl";
import { type NativeScrollEvent, ScrollView, type ScrollViewInstance, View } from "react-native";
import { Announced, Button, buildThemedStyles, Text } from "@/tessaline";
import { messages } from "../../messages";
import type { TaskQuestion } from "../events";

/** Taps are ignored for this long after the card has grown: they were meant for the screen below it. */
const READING = 600;
/** A longer text scrolls, and must be seen to its end. */
const HEIGHT = 240;

/** Shows the exact words of what the assistant wants to do, and the only button that allows it. */
export function TaskQuestionPart({ task, record, decide }: TaskQuestion) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const shownAt = useRef(Date.now());
	const text = useRef<ScrollViewInstance>(null);
	const top = useRef(0);
	const [isLong, setIsLong] = useState(false);
	const [isRead, setIsRead] = useState(false);

	const onScroll = ({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent) => {
		top.current = contentOffset.y;
		if (isRead || contentOffset.y + layoutMeasurement.height < contentSize.height - 8) return;
		// The button changes now, so a tap that is already under way must not count.
		shownAt.current = Date.now();
		setIsRead(true);
	};
	const confirm = () => {
		if (Date.now() - shownAt.current <= READING) return;
		if (isLong && !isRead) text.current?.scrollTo({ y: top.current + HEIGHT * 0.8 });
		else decide(true);
	};
	const { type, number = "", title, client } = record ?? {};
	const kind = type && formatMessage(messages.taskRecord, { type, number });
	const name = [kind, title, client].filter(Boolean).join(" · ");
	return (
		<Announced style={styles.question}>
			<Text emphasis="strong">{formatMessage(messages.confirmTask)}</Text>
			{name ? <Text emphasis="strong">{name}</Text> : null}
			<ScrollView
				ref={text}
				style={styles.task}
				scrollEventThrottle={16}
				onContentSizeChange={(_, height) => setIsLong(height > HEIGHT)}
				onScroll={({ nativeEvent }) => onScroll(nativeEvent)}
			>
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
						label={formatMessage(isLong && !isRead ? messages.readOn : messages.doTask)}
						accessibilityHint={[name, task].filter(Boolean).join(": ")}
						onPress={confirm}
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
	task: { maxHeight: HEIGHT, flexGrow: 0 },
	buttons: { flexDirection: "row", gap: tokens["space-small"] },
	button: { flex: 1 },
}));
