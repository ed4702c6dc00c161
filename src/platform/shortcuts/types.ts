/** Names of icons in the app's native resources. */
export type IconName =
	| "app_shortcut_clock_in"
	| "app_shortcut_clock_out"
	| "app_shortcut_timesheet"
	| "app_shortcut_calendar";

/** An entry of the menu that a long press on the app's icon opens. */
export interface Shortcut {
	id: string;
	title: string;
	subtitle?: string;
	iconName: IconName;
	/** The user for whom it was published: the icon's menu may outlive the session. */
	userId: string;
}

export type ShortcutPress = Pick<Shortcut, "id" | "title"> & { userId?: string };

export interface Shortcuts {
	/** The shortcut that launched the app. Returned only once. */
	takeInitial(): ShortcutPress | undefined;
	/** Calls the listener for shortcuts pressed while the app runs. */
	onPress(listener: (press: ShortcutPress) => void): () => void;
	/** Replaces all shortcuts; the first one is on top. */
	replaceAll(shortcuts: readonly Shortcut[]): Promise<void>;
}
