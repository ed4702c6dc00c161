import { useRef, useState } from "react";
import { useIntl } from "react-intl";
import { type NativeScrollEvent, ScrollView, type ScrollViewInstance, View } from "react-native";
import { Announced, Button, buildThemedStyles, Text } from "@/tessaline";
import { messages } from "../../messages";
import type { TaskQuestion } from "../events";

/** Taps are ignored for this long after the card has grown: they were meant for the screen below it. */
const MIN_READING_MS = 600;
/** A longer text scrolls, and must be seen to its end. */
const MAX_TEXT_HEIGHT_PX = 240;
/** This close to the end, everything can be read. */
const SCROLL_TOLERANCE_PX = 8;

/** Shows the exact words of what the assistant wants to do, and the only button that allows it. */
export function TaskQuestionPart({ task, record, decide }: TaskQuestion) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const lastChangedAtRef = useRef(Date.now());
	const scrollViewRef = useRef<ScrollViewInstance>(null);
	const scrollOffsetRef = useRef(0);
	const [isLong, setIsLong] = useState(false);
	const [hasReadToEnd, setHasReadToEnd] = useState(false);
	const mustScroll = isLong && !hasReadToEnd;

	const onScroll = ({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent) => {
		scrollOffsetRef.current = contentOffset.y;
		const visibleBottom = contentOffset.y + layoutMeasurement.height;
		const isAtEnd = visibleBottom >= contentSize.height - SCROLL_TOLERANCE_PX;
		if (hasReadToEnd || !isAtEnd) return;
		// The button changes now, so a tap that is already under way must not count.
		lastChangedAtRef.current = Date.now();
		setHasReadToEnd(true);
	};
	const confirm = () => {
		if (Date.now() - lastChangedAtRef.current <= MIN_READING_MS) return;
		if (mustScroll) {
			const nextOffset = scrollOffsetRef.current + MAX_TEXT_HEIGHT_PX * 0.8;
			scrollViewRef.current?.scrollTo({ y: nextOffset });
		} else decide(true);
	};
	const { type, number = "", title, client } = record ?? {};
	const typeAndNumber = type && formatMessage(messages.taskRecord, { type, number });
	const recordText = [typeAndNumber, title, client].filter(Boolean).join(" · ");
	return (
		<Announced style={styles.question}>
			<Text emphasis="strong">{formatMessage(messages.confirmTask)}</Text>
			{recordText ? <Text emphasis="strong">{recordText}</Text> : null}
			<ScrollView
				ref={scrollViewRef}
				style={styles.task}
				scrollEventThrottle={16}
				onContentSizeChange={(_, height) => setIsLong(height > MAX_TEXT_HEIGHT_PX)}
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
						label={formatMessage(mustScroll ? messages.readOn : messages.doTask)}
						accessibilityHint={[recordText, task].filter(Boolean).join(": ")}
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
	task: { maxHeight: MAX_TEXT_HEIGHT_PX, flexGrow: 0 },
	buttons: { flexDirection: "row", gap: tokens["space-small"] },
	button: { flex: 1 },
}));
