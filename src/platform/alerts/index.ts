import { Alert, AppState, Platform } from "react-native";
import type { Alerts } from "./types";

type Question = Parameters<Alerts["alert"]>;

const waiting: Question[] = [];
let isAsking = false;

function askNext(): void {
	if (isAsking || AppState.currentState === "background") return;
	const next = waiting.shift();
	if (!next) return;
	isAsking = true;
	const [title, message, given, options] = next;
	const buttons = given?.length ? given : [{ text: "OK" }];
	const end = (answer?: () => void) => () => {
		isAsking = false;
		try {
			answer?.();
		} finally {
			askNext();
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
 * whoever waits for the answer would wait for ever. So each waits for its turn.
 */
function askInTurn(...question: Question): void {
	waiting.push(question);
	askNext();
}

if (Platform.OS === "android") AppState.addEventListener("change", askNext);

export const alerts: Alerts = {
	alert: (...question) =>
		Platform.OS === "android" ? askInTurn(...question) : Alert.alert(...question),
};
