import { settings } from "../settings";

const toBytes = (base64: string) => Uint8Array.from(atob(base64), (char) => char.charCodeAt(0));
const toBase64 = (bytes: ArrayBuffer) => btoa(String.fromCharCode(...new Uint8Array(bytes)));

/** The build's own key, or that of the stand-in service, which makes a new one at each start. */
async function publicKey(): Promise<string> {
	if (settings.CARD_PIN_KEY) return settings.CARD_PIN_KEY;
	const answer = await fetch(`${settings.HTTP_ENDPOINT}/api/card_pin_key`);
	if (!answer.ok) throw new Error(`No key for the PIN: ${answer.status}`);
	return (await answer.json()).key;
}

export async function encryptPin(pin: string): Promise<string> {
	const { subtle } = crypto;
	const algorithm = { name: "RSA-OAEP", hash: "SHA-256" };
	const key = await subtle.importKey("spki", toBytes(await publicKey()), algorithm, false, [
		"encrypt",
	]);
	return toBase64(await subtle.encrypt(algorithm, key, new TextEncoder().encode(pin)));
}
