import type { DevicePlatform, PaymentOrigin } from "@/graphql/enums";
import { formattedAddress, getPaidThrough, getPaymentType } from ".";

it.each<[PaymentOrigin | null, string | null, DevicePlatform | null, string]>([
	["EWALLET_ORIGIN", null, null, "Portello"],
	["TERMINAL_ORIGIN", null, "IOS", "Card reader"],
	["TERMINAL_ORIGIN", "TAP_TO_PAY", "IOS", "Tap to Pay on iPhone"],
	["TERMINAL_ORIGIN", "TAP_TO_PAY", null, "Tap to Pay"],
	[null, null, null, "Unknown"],
])("%s, %s, %s: paid through %s", (origin, reader, phone, text) => {
	expect(getPaidThrough(origin, reader, phone).defaultMessage).toBe(text);
});

it("writes cheques as the country does, and only the parts of an address that there are", () => {
	expect(getPaymentType("CHEQUE", true).defaultMessage).toBe("Cheque");
	expect(getPaymentType("CHEQUE", false).defaultMessage).toBe("Check");
	expect(getPaymentType(null, false).defaultMessage).toBe("Other");
	expect(formattedAddress({ city: "Boise", zip: "83702" })).toBe("Boise, 83702");
});
