import { light, shared } from "./light";

export type Tokens = Readonly<typeof shared & typeof light>;
export type TokenName = keyof Tokens;

/** The default theme, for code that draws nothing. What draws reads `useTessalineTheme().tokens`. */
export const tokens: Tokens = { ...shared, ...light };
