import type { ReactNode } from "react";
import type { TextAlign, TextTransform } from "../Typography";

export type InlineLabelColor =
	| "greyBlue"
	| "red"
	| "orange"
	| "green"
	| "blue"
	| "navy"
	| "yellow"
	| "lime"
	| "purple"
	| "pink"
	| "teal"
	| "yellowGreen"
	| "blueDark"
	| "lightBlue"
	| "indigo";

export interface InlineLabelProps {
	children?: ReactNode;
	color?: InlineLabelColor;
	size?: "smaller" | "small" | "default" | "large" | "larger";
	/** Defaults to upper case. */
	transform?: TextTransform;
	alignment?: TextAlign;
}
