import { browserStore } from "../browserStore";
import { outside } from "../outside";
import type { Shortcut, ShortcutPress, Shortcuts } from "./types";

declare module "../outside" {
	interface Reports {
		/** What the icon's menu holds now, from the top. */
		"shortcuts on the icon": readonly Shortcut[];
	}
	interface News {
		/** Somebody presses one while the app runs. */
		"shortcut pressed": ShortcutPress;
	}
}

/** Whoever plays the phone leaves the press here and loads the page anew: that is a start by the icon. */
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
