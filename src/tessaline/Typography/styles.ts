import { tokens, useTessalineTheme } from "../theme";
import { typographyStylesOf } from "./textStyle";

/** The text styles of the default theme, for code outside of components. */
export const typographyStyles = typographyStylesOf(tokens);

export const useTypographyStyles = () => typographyStylesOf(useTessalineTheme().tokens);
