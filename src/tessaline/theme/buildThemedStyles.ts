import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { useTessalineTheme } from "./ThemeProvider";
import type { Tokens } from "./tokens";

type NamedStyles<T> = { [Name in keyof T]: ViewStyle | TextStyle | ImageStyle };

/** Styles made once for each theme; the answer is a hook that gives those of the current one. */
export function buildThemedStyles<T extends NamedStyles<T>>(
	build: (tokens: Tokens) => T & NamedStyles<T>,
): () => T {
	const made = new Map<Tokens, T>();
	return function useStyles() {
		const { tokens } = useTessalineTheme();
		let styles = made.get(tokens);
		if (!styles) {
			styles = StyleSheet.create(build(tokens)) as T;
			made.set(tokens, styles);
		}
		return styles;
	};
}
