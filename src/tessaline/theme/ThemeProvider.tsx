import { createContext, type PropsWithChildren, useContext } from "react";
import { dark } from "./dark";
import { shared } from "./light";
import { type Tokens, tokens } from "./tokens";

type ThemeName = "light" | "dark";

interface TessalineTheme {
	theme: ThemeName;
	tokens: Tokens;
}

const themes: Record<ThemeName, TessalineTheme> = {
	light: { theme: "light", tokens },
	dark: { theme: "dark", tokens: { ...shared, ...dark } },
};

const ThemeContext = createContext(themes.light);

export const useTessalineTheme = (): TessalineTheme => useContext(ThemeContext);

/** Applies another theme to its children. Without one, the surrounding theme stays. */
export function TessalineThemeContextProvider({
	dangerouslyOverrideTheme,
	children,
}: PropsWithChildren<{ dangerouslyOverrideTheme?: ThemeName }>) {
	const surroundingTheme = useTessalineTheme();
	return (
		<ThemeContext
			value={dangerouslyOverrideTheme ? themes[dangerouslyOverrideTheme] : surroundingTheme}
		>
			{children}
		</ThemeContext>
	);
}
