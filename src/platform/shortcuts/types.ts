/** Pictures among the app's resources. */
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
	/** Who published it: the icon's menu may outlive his session. */
	userId: string;
}

export type ShortcutPress = Pick<Shortcut, "id" | "title"> & { userId?: string };

export interface Shortcuts {
	/** The one that started the app; it is given out once, however often somebody asks. */
	takeInitial(): ShortcutPress | undefined;
	/** Hears those that are pressed while the app runs. */
	onPress(listener: (press: ShortcutPress) => void): () => void;
	/** Puts these in the place of all that were there, the first one on top. */
	replaceAll(shortcuts: readonly Shortcut[]): Promise<void>;
}
