import { fetchCardPinKey } from "./fetchCardPinKey";

const toBytes = (base64: string) => Uint8Array.from(atob(base64), (char) => char.charCodeAt(0));
const toBase64 = (bytes: ArrayBuffer) => btoa(String.fromCharCode(...new Uint8Array(bytes)));

export async function encryptPin(pin: string): Promise<string> {
	const { subtle } = crypto;
	const algorithm = { name: "RSA-OAEP", hash: "SHA-256" };
	const key = await subtle.importKey("spki", toBytes(await fetchCardPinKey()), algorithm, false, [
		"encrypt",
	]);
	return toBase64(await subtle.encrypt(algorithm, key, new TextEncoder().encode(pin)));
}
