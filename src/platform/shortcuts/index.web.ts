import { browserStore } from "../browserStore";
import { outside } from "../outside";
import type { Shortcut, ShortcutPress, Shortcuts } from "./types";

declare module "../outside" {
	interface Reports {
		/** The entries of the icon's menu, from the top. */
		"shortcuts on the icon": readonly Shortcut[];
	}
	interface Events {
		/** A shortcut is pressed while the app runs. */
		"shortcut pressed": ShortcutPress;
	}
}

/** To simulate a start by a shortcut, a test writes the press here and reloads the page. */
const store = browserStore("shortcuts:");

export const shortcuts: Shortcuts = {
	takeInitial() {
		const press = store.read("pressed");
		store.remove("pressed");
		return press ? JSON.parse(press) : undefined;
	},
	onPress: (listener) => outside.listen("shortcut pressed", listener),
	async replaceAll(all) {
		outside.report("shortcuts on the icon", all);
	},
};

export type { Shortcut, ShortcutPress } from "./types";
