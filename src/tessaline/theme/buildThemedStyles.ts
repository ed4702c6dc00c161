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
 * Creates styles once per theme, and returns a hook for those of the current theme. They are recreated when the phone's
 * text size changes, since some lengths depend on it.
 */
export function buildThemedStyles<T extends NamedStyles<T>>(
	build: (tokens: Tokens) => T & NamedStyles<T>,
): () => T {
	const stylesByTheme = new Map<Tokens, { styles: T; textSize: number }>();
	return function useStyles() {
		const { tokens } = useTessalineTheme();
		const textSize = PixelRatio.getFontScale();
		let cached = stylesByTheme.get(tokens);
		if (cached?.textSize !== textSize) {
			cached = { styles: StyleSheet.create(build(tokens)) as T, textSize };
			stylesByTheme.set(tokens, cached);
		}
		return cached.styles;
	};
}
