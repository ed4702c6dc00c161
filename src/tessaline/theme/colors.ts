import type { TokenName, Tokens } from "./tokens";

type ColorToken = Extract<TokenName, `color-${string}`>;

interface TextColor {
	color: ColorToken;
	/** For dark or coloured backgrounds. */
	reversed: ColorToken;
}

/** The colour names of texts and icons. */
export const textColors = {
	base: { color: "color-text", reversed: "color-text--reverse" },
	text: { color: "color-text", reversed: "color-text--reverse" },
	heading: { color: "color-heading", reversed: "color-text--reverse" },
	subdued: { color: "color-text--secondary", reversed: "color-text--reverse--secondary" },
	textSecondary: { color: "color-text--secondary", reversed: "color-text--reverse--secondary" },
	textReverse: { color: "color-text--reverse", reversed: "color-text" },
	textReverseSecondary: {
		color: "color-text--reverse--secondary",
		reversed: "color-text--secondary",
	},
	interactive: { color: "color-interactive", reversed: "color-text--reverse" },
	subtle: { color: "color-interactive--subtle", reversed: "color-text--reverse--secondary" },
	interactiveSubtle: {
		color: "color-interactive--subtle",
		reversed: "color-text--reverse--secondary",
	},
	destructive: { color: "color-destructive", reversed: "color-text--reverse" },
	critical: { color: "color-critical", reversed: "color-text--reverse" },
	error: { color: "color-critical", reversed: "color-text--reverse" },
	success: { color: "color-success", reversed: "color-text--reverse" },
	disabled: { color: "color-disabled", reversed: "color-text--reverse--secondary" },
	onPrimary: { color: "color-text--reverse", reversed: "color-text--reverse" },
	white: { color: "color-white", reversed: "color-white" },
	greyBlue: { color: "color-greyBlue", reversed: "color-text--reverse--secondary" },
	greyBlueDark: { color: "color-greyBlue--dark", reversed: "color-text--reverse" },
	green: { color: "color-green", reversed: "color-text--reverse" },
	greenDark: { color: "color-green--dark", reversed: "color-text--reverse" },
	blue: { color: "color-blue", reversed: "color-text--reverse" },
	navy: { color: "color-navy", reversed: "color-text--reverse" },
	blueDark: { color: "color-blue--dark", reversed: "color-text--reverse" },
	lightBlueDark: { color: "color-lightBlue--dark", reversed: "color-text--reverse" },
	redDark: { color: "color-red--dark", reversed: "color-text--reverse" },
	orangeDark: { color: "color-orange--dark", reversed: "color-text--reverse" },
	yellowDark: { color: "color-yellow--dark", reversed: "color-text--reverse" },
	limeDark: { color: "color-lime--dark", reversed: "color-text--reverse" },
	yellowGreenDark: { color: "color-yellowGreen--dark", reversed: "color-text--reverse" },
	tealDark: { color: "color-teal--dark", reversed: "color-text--reverse" },
	indigoDark: { color: "color-indigo--dark", reversed: "color-text--reverse" },
	purpleDark: { color: "color-purple--dark", reversed: "color-text--reverse" },
	pinkDark: { color: "color-pink--dark", reversed: "color-text--reverse" },
	yellow: { color: "color-base-yellow--300", reversed: "color-base-yellow--300" },
	icon: { color: "color-greyBlue", reversed: "color-text--reverse--secondary" },
	grey: { color: "color-greyBlue", reversed: "color-text--reverse--secondary" },
	surface: { color: "color-surface", reversed: "color-surface" },
	inactiveOnSurface: { color: "color-inactive", reversed: "color-inactive" },
} satisfies Record<string, TextColor>;

/** A name in this table, or a colour token without its prefix "color-". */
export type ColorName =
	keyof typeof textColors | (ColorToken extends `color-${infer Name}` ? Name : never);

/** Unknown names, e.g. newer ones of the service, give grey-blue. */
export function getColor(tokens: Tokens, name: ColorName | undefined, reverse = false): string {
	const textColor = textColors[name as keyof typeof textColors] as TextColor | undefined;
	if (textColor) return tokens[reverse ? textColor.reversed : textColor.color];
	return tokens[`color-${name}` as ColorToken] ?? tokens["color-greyBlue"];
}
