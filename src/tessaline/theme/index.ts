export { buildThemedStyles } from "./buildThemedStyles";
export { type ColorName, getColor } from "./colors";
export {
	type TessalineTheme,
	TessalineThemeContextProvider,
	type ThemeName,
	useTessalineTheme,
} from "./ThemeProvider";
export { MAX_TEXT_SCALE, scaleText } from "./textScale";
export { type TokenName, type Tokens, tokens } from "./tokens";
