import { tokens, useTessalineTheme } from "../theme";
import { getThemeTypographyStyles } from "./getTextStyle";

/** The text styles of the default theme, for code outside of components. */
export const typographyStyles = getThemeTypographyStyles(tokens);

export const useTypographyStyles = () => getThemeTypographyStyles(useTessalineTheme().tokens);
