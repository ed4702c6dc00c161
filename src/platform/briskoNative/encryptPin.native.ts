import { getRandomBytes } from "expo-crypto";
import forge from "node-forge/lib/forge";
import "node-forge/lib/rsa";
import "node-forge/lib/sha256";
import { fetchCardPinKey } from "./fetchCardPinKey";

const SEED_BYTES = 32;

/** Encrypts like the browser's version, but with a library: the phones' script engine has no Web Crypto. */
export async function encryptPin(pin: string): Promise<string> {
	const { asn1, md, pki, util } = forge;
	const der = util.decode64(await fetchCardPinKey());
	const key = pki.publicKeyFromAsn1(asn1.fromDer(der)) as import("node-forge").pki.rsa.PublicKey;
	const encrypted = key.encrypt(util.encodeUtf8(pin), "RSA-OAEP", {
		md: md.sha256.create(),
		mgf1: { md: md.sha256.create() },
		// Without Web Crypto the library's own random numbers are predictable.
		seed: String.fromCharCode(...getRandomBytes(SEED_BYTES)),
	});
	return util.encode64(encrypted);
}
