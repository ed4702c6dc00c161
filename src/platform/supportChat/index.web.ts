/*
 * Simulates the support chat in a browser. Calls that would open a screen show an alert with its
 * name, the others just leave a report, and both kinds go through `outside`, where tests can
 * follow them.
 */
import { alerts } from "../alerts";
import { outside } from "../outside";
import type { SupportChat } from "./types";

declare module "../outside" {
	interface Questions {
		"does the support chat open?": boolean;
	}
	interface Reports {
		"support chat shown": { what: string; text?: string };
		"support chat told": { event: string; details?: Record<string, unknown> };
	}
}

/** Shows the name of the screen that a phone would open. */
async function show(what: string, text?: string): Promise<void> {
	// A refusal rejects before anything is reported or shown, so a caller's handling of the
	// failure can be tried out.
	if (!(await outside.ask("does the support chat open?", true)))
		throw new Error("The support chat didn't open");
	outside.report("support chat shown", { what, text });
	// Without a text, `filter` drops the empty part and its blank line.
	alerts.alert("Support chat (simulated)", [what, text].filter(Boolean).join("\n\n"), [
		{ text: "Close", style: "cancel" },
	]);
}

/**
 * Being async, it gives the promise that the interface asks for.
 */
const reportEvent = async (event: string, details?: Record<string, unknown>) =>
	outside.report("support chat told", { event, details });

export const supportChat: SupportChat = {
	signIn: ({ userId }) => reportEvent("signed in", { userId }),
	signOut: () => reportEvent("signed out"),
	showHome: () => show("Messenger"),
	showMessages: () => show("All conversations"),
	showConversation: (id) => show(`Conversation ${id}`),
	showNewMessage: (text) => show("New message", text),
	event: reportEvent,
	allowOwnMessages: () => reportEvent("own messages allowed"),
};
