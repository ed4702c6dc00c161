import { GoogleSignin } from "@react-native-google-signin/google-signin";
import { Platform } from "react-native";
import { settings } from "../settings";
import type { Google } from "./types";

export const google: Google = {
	// On iPhones nobody can sign in without the client id.
	isAvailable: () =>
		Boolean(
			settings.GOOGLE_WEB_CLIENT_ID && (Platform.OS !== "ios" || settings.GOOGLE_IOS_CLIENT_ID),
		),
	async signIn() {
		try {
			GoogleSignin.configure({
				webClientId: settings.GOOGLE_WEB_CLIENT_ID,
				iosClientId: settings.GOOGLE_IOS_CLIENT_ID,
			});
			await GoogleSignin.hasPlayServices();
			const result = await GoogleSignin.signIn();
			if (result.type === "cancelled") return { cancelled: true };
			const token = result.data.idToken;
			// Otherwise the next sign-in would take the same account without asking.
			await GoogleSignin.signOut().catch(() => null);
			return token ? { token } : { error: "Google gave no token" };
		} catch (error) {
			return { error: String(error) };
		}
	},
};
