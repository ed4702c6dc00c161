import { buildThemedStyles, scaleText } from "@/tessaline";

export const DIGIT_COUNT = 4;
const keepFirstDigits = (text?: string) => text?.slice(0, DIGIT_COUNT);

/** The props that the fields for digits and PIN share. */
export const digitsField = {
	keyboard: "number-pad",
	clearable: "always",
	transform: { input: keepFirstDigits, output: keepFirstDigits },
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
