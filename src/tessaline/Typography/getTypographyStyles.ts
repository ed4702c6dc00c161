import type { TextStyle } from "react-native";
import { getColor, textColors } from "../theme/colors";
import { fonts } from "../theme/fonts";
import type { Tokens } from "../theme/tokens";
import type { LineHeight, TextAlign, TextSize } from "./types";

/** Larger headings have slightly tighter letter spacing. */
const letterSpacingBySize: Record<TextSize, number> = {
	smallest: 0,
	smaller: 0,
	small: 0,
	default: 0,
	large: 0,
	larger: -0.2,
	largest: -0.35,
	jumbo: -0.6,
	// Used for amounts, whose digits need normal spacing.
	extravagant: 0,
};

const lineHeightBySize: Record<TextSize, LineHeight> = {
	smallest: "minuscule",
	smaller: "minuscule",
	small: "tight",
	default: "base",
	large: "large",
	larger: "large",
	largest: "largest",
	jumbo: "jumbo",
	extravagant: "extravagant",
};

type TextColorName = keyof typeof textColors;
type SizeStyle = { fontSize: number; lineHeight: number; letterSpacing: number };

export type TypographyStyles = typeof fonts &
	Record<`${TextSize}Size`, SizeStyle> &
	Record<`${LineHeight}LineHeight`, { lineHeight: number }> &
	Record<`${TextAlign}Align`, { textAlign: "left" | "right" | "center" }> &
	Record<TextColorName | `${TextColorName}Reverse`, { color: string }> &
	Record<"baseLetterSpacing" | "looseLetterSpacing", { letterSpacing?: number }> &
	Record<"strikeThrough" | "italic" | "underline", TextStyle>;

const toRecord = <Name extends string, Value>(entries: [Name, Value][]) =>
	Object.fromEntries(entries) as Record<Name, Value>;

/** All text styles by name. Inputs and screens use single ones, such as a font. */
export function getTypographyStyles(tokens: Tokens): TypographyStyles {
	const sizeNames = Object.keys(lineHeightBySize) as TextSize[];
	const getLineHeight = (name: LineHeight) => tokens[`typography--lineHeight-${name}`];
	const getFontSize = (name: TextSize) =>
		tokens[`typography--fontSize-${name === "default" ? "base" : name}`];
	const lineHeightNames: LineHeight[] = ["tight", "larger", ...Object.values(lineHeightBySize)];
	const colorNames = Object.keys(textColors) as TextColorName[];

	return {
		...fonts,
		...toRecord(
			sizeNames.map((name) => [
				`${name}Size` as const,
				{
					fontSize: getFontSize(name),
					lineHeight: getLineHeight(lineHeightBySize[name]),
					letterSpacing: letterSpacingBySize[name],
				},
			]),
		),
		...toRecord(
			lineHeightNames.map((name) => [
				`${name}LineHeight` as const,
				{ lineHeight: getLineHeight(name) },
			]),
		),
		...toRecord(colorNames.map((name) => [name, { color: getColor(tokens, name) }])),
		...toRecord(
			colorNames.map((name) => [
				`${name}Reverse` as const,
				{ color: getColor(tokens, name, true) },
			]),
		),
		startAlign: { textAlign: "left" },
		endAlign: { textAlign: "right" },
		centerAlign: { textAlign: "center" },
		// Keeps the letter spacing of the size.
		baseLetterSpacing: {},
		looseLetterSpacing: { letterSpacing: tokens["typography--letterSpacing-loose"] },
		strikeThrough: { textDecorationLine: "line-through" },
		italic: { fontStyle: "italic" },
		underline: { textDecorationLine: "underline" },
	};
}
