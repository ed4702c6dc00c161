import { settings } from "../settings";

/** The build's own public key, or that of the stand-in service, which makes a new one at each start. */
export async function fetchCardPinKey(): Promise<string> {
	if (settings.CARD_PIN_KEY) return settings.CARD_PIN_KEY;
	const response = await fetch(`${settings.HTTP_ENDPOINT}/api/card_pin_key`);
	if (!response.ok) throw new Error(`No key for the PIN: ${response.status}`);
	return (await response.json()).key;
}
