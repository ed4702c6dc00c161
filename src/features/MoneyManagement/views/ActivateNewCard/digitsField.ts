import { buildThemedStyles, scaleText } from "@/tessaline";

export const DIGITS = 4;
const firstFour = (text?: string) => text?.slice(0, DIGITS);

/** The props that the fields for digits and PIN share. */
export const digitsField = {
	keyboard: "number-pad",
	clearable: "always",
	transform: { input: firstFour, output: firstFour },
} as const;

export const useDigitsStyles = buildThemedStyles((tokens) => ({
	digits: {
		color: tokens["color-heading"],
		fontFamily: "inter-extrabold",
		...scaleText({
			fontSize: tokens["typography--fontSize-jumbo"],
			lineHeight: tokens["typography--lineHeight-jumbo"],
		}),
	},
}));
