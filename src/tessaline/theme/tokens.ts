import { light, shared } from "./light";

export type Tokens = Readonly<typeof shared & typeof light>;
export type TokenName = keyof Tokens;

/** The default theme's tokens, for code outside of components. Components use `useTessalineTheme().tokens`. */
export const tokens: Tokens = { ...shared, ...light };
