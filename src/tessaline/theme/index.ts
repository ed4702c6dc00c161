export { buildThemedStyles } from "./buildThemedStyles";
export { type ColorName, getColor } from "./colors";
export { TessalineThemeContextProvider, useTessalineTheme } from "./ThemeProvider";
export { MAX_TEXT_SCALE, scaleText, scaleToLimit } from "./textScale";
export { type TokenName, type Tokens, tokens } from "./tokens";
