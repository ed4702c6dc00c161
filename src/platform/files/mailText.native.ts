import { shareAsync } from "expo-sharing";
import { Platform } from "react-native";
import { createSharedFile } from "./createSharedFile";
import type { Files } from "./types";

/** Android reports success before the mail app has read the attached file, so it isn't deleted at once. */
const ATTACHED_FILE_LIFETIME_MS = 600_000;

export const mailText: Files["mailText"] = async ({ to, subject, name, text }) => {
	const file = createSharedFile(name);
	file.create({ overwrite: true });
	await file.write(text);
	setTimeout(() => file.exists && file.delete(), ATTACHED_FILE_LIFETIME_MS);
	const type = "text/plain";
	const mail = { url: file.uri, type, email: to, subject, failOnCancel: false };
	const { default: Share, Social } = await import("react-native-share");
	if (Platform.OS === "android") {
		// Any app that the user picks gets the address.
		await Share.open(mail);
		return;
	}
	try {
		await Share.shareSingle({ ...mail, social: Social.Email, message: "" });
	} catch {
		// There is no mail account.
		await shareAsync(file.uri, { mimeType: type });
	}
};
