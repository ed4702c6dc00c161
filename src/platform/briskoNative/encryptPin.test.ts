import { constants, generateKeyPairSync, privateDecrypt } from "node:crypto";

jest.mock("expo-crypto", () => ({ getRandomBytes: require("node:crypto").randomBytes }));

it("encrypts a PIN for the card processor, with a different result each time", async () => {
	const { publicKey, privateKey } = generateKeyPairSync("rsa", { modulusLength: 2048 });
	process.env.EXPO_PUBLIC_CARD_PIN_KEY = publicKey
		.export({ type: "spki", format: "der" })
		.toString("base64");
	const { encryptPin } = require("./encryptPin.native");
	const [one, other] = [await encryptPin("0042"), await encryptPin("0042")];
	const padding = constants.RSA_PKCS1_OAEP_PADDING;
	const read = (text: string) =>
		privateDecrypt(
			{ key: privateKey, padding, oaepHash: "sha256" },
			Buffer.from(text, "base64"),
		).toString();
	expect([read(one), read(other)]).toEqual(["0042", "0042"]);
	expect(one).not.toBe(other);
});
