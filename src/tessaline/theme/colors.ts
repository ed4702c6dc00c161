import type { TokenName, Tokens } from "./tokens";

type ColorToken = Extract<TokenName, `color-${string}`>;

/** The colour names of texts and icons, each with its token, and the token for dark or coloured backgrounds. */
export const textColors = {
	base: ["color-text", "color-text--reverse"],
	text: ["color-text", "color-text--reverse"],
	heading: ["color-heading", "color-text--reverse"],
	subdued: ["color-text--secondary", "color-text--reverse--secondary"],
	textSecondary: ["color-text--secondary", "color-text--reverse--secondary"],
	textReverse: ["color-text--reverse", "color-text"],
	textReverseSecondary: ["color-text--reverse--secondary", "color-text--secondary"],
	interactive: ["color-interactive", "color-text--reverse"],
	subtle: ["color-interactive--subtle", "color-text--reverse--secondary"],
	interactiveSubtle: ["color-interactive--subtle", "color-text--reverse--secondary"],
	destructive: ["color-destructive", "color-text--reverse"],
	critical: ["color-critical", "color-text--reverse"],
	error: ["color-critical", "color-text--reverse"],
	success: ["color-success", "color-text--reverse"],
	disabled: ["color-disabled", "color-text--reverse--secondary"],
	onPrimary: ["color-text--reverse", "color-text--reverse"],
	white: ["color-white", "color-white"],
	greyBlue: ["color-greyBlue", "color-text--reverse--secondary"],
	greyBlueDark: ["color-greyBlue--dark", "color-text--reverse"],
	green: ["color-green", "color-text--reverse"],
	greenDark: ["color-green--dark", "color-text--reverse"],
	blue: ["color-blue", "color-text--reverse"],
	navy: ["color-navy", "color-text--reverse"],
	blueDark: ["color-blue--dark", "color-text--reverse"],
	lightBlueDark: ["color-lightBlue--dark", "color-text--reverse"],
	redDark: ["color-red--dark", "color-text--reverse"],
	orangeDark: ["color-orange--dark", "color-text--reverse"],
	yellowDark: ["color-yellow--dark", "color-text--reverse"],
	limeDark: ["color-lime--dark", "color-text--reverse"],
	yellowGreenDark: ["color-yellowGreen--dark", "color-text--reverse"],
	tealDark: ["color-teal--dark", "color-text--reverse"],
	indigoDark: ["color-indigo--dark", "color-text--reverse"],
	purpleDark: ["color-purple--dark", "color-text--reverse"],
	pinkDark: ["color-pink--dark", "color-text--reverse"],
	yellow: ["color-base-yellow--300", "color-base-yellow--300"],
	icon: ["color-greyBlue", "color-text--reverse--secondary"],
	grey: ["color-greyBlue", "color-text--reverse--secondary"],
	surface: ["color-surface", "color-surface"],
	inactiveOnSurface: ["color-inactive", "color-inactive"],
} satisfies Record<string, [ColorToken, ColorToken]>;

/** A name in this table, or a colour token without its prefix "color-". */
export type ColorName =
	keyof typeof textColors | (ColorToken extends `color-${infer Name}` ? Name : never);

/** Unknown names, e.g. newer ones of the service, give grey-blue. */
export function getColor(tokens: Tokens, name: ColorName | undefined, reverse = false): string {
	const colorPair = textColors[name as keyof typeof textColors] as
		| [ColorToken, ColorToken]
		| undefined;
	if (colorPair) return tokens[colorPair[reverse ? 1 : 0]];
	return tokens[`color-${name}` as ColorToken] ?? tokens["color-greyBlue"];
}
