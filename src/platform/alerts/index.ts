import { Alert, AppState, Platform } from "react-native";
import type { Alerts } from "./types";

type Question = Parameters<Alerts["alert"]>;

/** The first one stands on the screen. */
const questions: Question[] = [];
let attempt = 0;

function ask(): void {
	const [question] = questions;
	if (!question || AppState.currentState === "background") return;
	const [title, message, given, options] = question;
	const buttons = given?.length ? given : [{ text: "OK" }];
	const own = ++attempt;
	const end = (answer?: () => void) => () => {
		// It has been asked again since.
		if (own !== attempt) return;
		attempt++;
		questions.shift();
		const hasNext = questions.length > 0;
		try {
			answer?.();
		} finally {
			if (hasNext) ask();
		}
	};
	const wayOut = buttons.find(({ style }) => style === "cancel");
	Alert.alert(
		title,
		message,
		buttons.map((button) => ({ ...button, onPress: end(button.onPress) })),
		{ ...options, onDismiss: end(options?.onDismiss ?? wayOut?.onPress) },
	);
}

/**
 * Android closes a question when the next one comes, and forgets what is asked while another app is in front:
 * whoever waits for the answer would wait for ever. So each waits for its turn, and is asked again when the
 * app comes back.
 */
function askInTurn(...question: Question): void {
	const [title, message, buttons] = question;
	// An answer with several faults says the same of each: one "OK" is enough.
	if (!buttons && questions.some(([said, more]) => said === title && more === message)) return;
	questions.push(question);
	if (questions.length === 1) ask();
}

if (Platform.OS === "android") AppState.addEventListener("change", ask);

const unread = new Set<string>();

/** iPhones lay each one over the last, so that the same "OK" would be asked for as often. */
function askAtOnce(...question: Question): void {
	const [title, message, buttons, options] = question;
	if (buttons) return Alert.alert(...question);
	const notice = JSON.stringify([title, message]);
	if (unread.has(notice)) return;
	unread.add(notice);
	const read = () => void unread.delete(notice);
	Alert.alert(title, message, [{ text: "OK", onPress: read }], options);
}

export const alerts: Alerts = {
	alert: (...question) =>
		Platform.OS === "android" ? askInTurn(...question) : askAtOnce(...question),
};
