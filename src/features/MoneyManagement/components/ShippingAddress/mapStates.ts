import { USA_STATES } from "@/components/Address";

/** Postal abbreviations, in the order of `USA_STATES`. */
const CODES =
	"AL AK AZ AR CA CO CT DE DC FL GA HI ID IL IN IA KS KY LA ME MD MA MI MN MS MO MT NE NV NH NJ NM NY NC ND OH OK OR PA RI SC SD TN TX UT VT VA WA WV WI WY".split(
		" ",
	);

/** The form's name for a stored province ("NY", "NEW YORK"); undefined if it is no state. */
export function mapUSAStatesToChangeAddressFormUSAStates(
	province: string | null | undefined,
): string | undefined {
	if (!province) return undefined;
	if (province.length === 2) return USA_STATES[CODES.indexOf(province)];
	return USA_STATES.find((name) => name.toLowerCase() === province.toLowerCase());
}
