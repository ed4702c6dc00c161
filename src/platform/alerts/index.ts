import { Alert, AppState, Platform } from "react-native";
import type { Alerts } from "./types";

type Question = Parameters<Alerts["alert"]>;

/** The first one is on the screen, the others wait. */
const questions: Question[] = [];
let attempt = 0;

function ask(): void {
	const [question] = questions;
	if (!question || AppState.currentState === "background") return;
	const [title, message, given, options] = question;
	const buttons = given?.length ? given : [{ text: "OK" }];
	const own = ++attempt;
	const end = (answer?: () => void) => () => {
		// Outdated: the question has been shown again since.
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
 * Android closes an alert when the next one opens, and drops one that is shown while another app is in front:
 * its caller would never get an answer. So alerts are queued, and shown again when the app comes back.
 */
function askInTurn(...question: Question): void {
	const [title, message, buttons] = question;
	// A response with several errors raises the same notice for each: one "OK" is enough.
	if (!buttons && questions.some(([said, more]) => said === title && more === message)) return;
	questions.push(question);
	if (questions.length === 1) ask();
}

if (Platform.OS === "android") AppState.addEventListener("change", ask);

const unread = new Set<string>();

/** iPhones stack alerts, so that a repeated notice would need as many "OK"s. */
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
