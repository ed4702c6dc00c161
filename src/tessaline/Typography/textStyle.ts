import { PixelRatio, StyleSheet, type TextStyle } from "react-native";
import { capitalize } from "../capitalize";
import { getColor, MAX_TEXT_SCALE, scaleText, scaleToLimit, type Tokens } from "../theme";
import { fonts } from "../theme/fonts";
import { getTypographyStyles, type TypographyStyles } from "./getTypographyStyles";
import type { TypographyProps } from "./types";

type Choices = Required<
	Pick<
		TypographyProps,
		| "fontFamily"
		| "fontStyle"
		| "fontWeight"
		| "color"
		| "reverseTheme"
		| "size"
		| "letterSpacing"
		| "align"
		| "strikeThrough"
		| "allowFontScaling"
	>
> &
	Pick<TypographyProps, "lineHeight" | "underline" | "maxFontScaleSize"> & {
		/** The text has no nested texts and isn't nested itself. */
		isAlone: boolean;
	};

interface Made {
	style: TextStyle;
	/** The maximum factor by which the phone's text size enlarges it. */
	maxScale: number;
	/** The style already has the maximum size, so the phone must not scale it again. */
	isScaled: boolean;
}

const tables = new Map<Tokens, { table: TypographyStyles; made: Map<string, Made> }>();

function tableOf(tokens: Tokens) {
	let entry = tables.get(tokens);
	if (!entry) {
		entry = { table: getTypographyStyles(tokens), made: new Map() };
		tables.set(tokens, entry);
	}
	return entry;
}

export const typographyStylesOf = (tokens: Tokens): TypographyStyles => tableOf(tokens).table;

function getFont({ fontFamily, fontStyle, fontWeight }: Choices) {
	const key = `${fontFamily}${capitalize(fontStyle)}${capitalize(fontWeight)}`;
	const fallback = fontFamily === "display" ? fonts.displayRegularBold : fonts.baseRegularRegular;
	return fonts[key as keyof typeof fonts] ?? fallback;
}

function make(tokens: Tokens, table: TypographyStyles, choices: Choices): Made {
	const { color, reverseTheme, size, lineHeight, underline, maxFontScaleSize } = choices;
	const sized = { ...table[`${size}Size`], ...(lineHeight && table[`${lineHeight}LineHeight`]) };
	const { fontSize } = sized;
	const maxScale = maxFontScaleSize ? maxFontScaleSize / fontSize : MAX_TEXT_SCALE;
	const scaled =
		choices.allowFontScaling && choices.isAlone ? scaleToLimit(sized, maxScale) : undefined;
	const { text } = StyleSheet.create({
		text: {
			...getFont(choices),
			color: color === "default" ? table.greyBlue.color : getColor(tokens, color, reverseTheme),
			...table[`${choices.align}Align`],
			...(scaled ?? (choices.allowFontScaling ? scaleText(sized, maxScale) : sized)),
			...table[`${choices.letterSpacing}LetterSpacing`],
			...(choices.strikeThrough && table.strikeThrough),
			...(underline && { textDecorationStyle: underline, ...table.underline }),
		},
	});
	return { style: text, maxScale, isScaled: scaled !== undefined };
}

/** Cached, since a screen has hundreds of texts in a few styles. */
export function textStyle(tokens: Tokens, choices: Choices): Made {
	const { table, made } = tableOf(tokens);
	// On Android, the script keeps running when the text size changes.
	const key = [...Object.values(choices), PixelRatio.getFontScale()].join("|");
	let found = made.get(key);
	if (!found) {
		found = make(tokens, table, choices);
		made.set(key, found);
	}
	return found;
}
