import { device } from "@/platform/device";
import type { FloatSeparators } from "@/tessaline";

/**
 * The signs in typed and shown numbers. English has the decimal point; Spanish has the sign of the phone's region:
 * "1,500.5" in the United States and Mexico, "1.500,5" in Spain.
 */
export const getFloatSeparators = (locale: string): FloatSeparators =>
	locale === "es" && device.decimalSeparator() === ","
		? { decimal: ",", group: "." }
		: { decimal: ".", group: "," };
