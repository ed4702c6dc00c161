import { USA_STATES } from "@/components/Address";

/** As the post office shortens them, in the order of `USA_STATES`. */
const CODES =
	"AL AK AZ AR CA CO CT DE DC FL GA HI ID IL IN IA KS KY LA ME MD MA MI MN MS MO MT NE NV NH NJ NM NY NC ND OH OK OR PA RI SC SD TN TX UT VT VA WA WV WI WY".split(
		" ",
	);

/** A stored province ("NY", "NEW YORK") as the form offers it; nothing when it is no state. */
export function mapUSAStatesToChangeAddressFormUSAStates(
	province: string | null | undefined,
): string | undefined {
	if (!province) return undefined;
	if (province.length === 2) return USA_STATES[CODES.indexOf(province)];
	return USA_STATES.find((name) => name.toLowerCase() === province.toLowerCase());
}
