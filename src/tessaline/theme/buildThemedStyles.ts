import {
	type ImageStyle,
	PixelRatio,
	StyleSheet,
	type TextStyle,
	type ViewStyle,
} from "react-native";
import { useTessalineTheme } from "./ThemeProvider";
import type { Tokens } from "./tokens";

type NamedStyles<T> = { [Name in keyof T]: ViewStyle | TextStyle | ImageStyle };

/**
 * Styles made once for each theme; the answer is a hook that gives those of the current one. Some lengths grow with the
 * phone's text size, which may change while the app runs.
 */
export function buildThemedStyles<T extends NamedStyles<T>>(
	build: (tokens: Tokens) => T & NamedStyles<T>,
): () => T {
	const made = new Map<Tokens, { styles: T; textSize: number }>();
	return function useStyles() {
		const { tokens } = useTessalineTheme();
		const textSize = PixelRatio.getFontScale();
		let entry = made.get(tokens);
		if (entry?.textSize !== textSize) {
			entry = { styles: StyleSheet.create(build(tokens)) as T, textSize };
			made.set(tokens, entry);
		}
		return entry.styles;
	};
}
