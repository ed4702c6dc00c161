import { GoogleSignin } from "@react-native-google-signin/google-signin";
import { settings } from "../settings";
import type { Google } from "./types";

export const google: Google = {
	async signIn() {
		try {
			GoogleSignin.configure({
				webClientId: settings.GOOGLE_WEB_CLIENT_ID,
				iosClientId: settings.GOOGLE_IOS_CLIENT_ID,
			});
			await GoogleSignin.hasPlayServices();
			const answer = await GoogleSignin.signIn();
			if (answer.type === "cancelled") return { cancelled: true };
			const token = answer.data.idToken;
			// Otherwise the next sign-in would take the same account without asking.
			await GoogleSignin.signOut().catch(() => null);
			return token ? { token } : { error: "Google gave no token" };
		} catch (error) {
			return { error: String(error) };
		}
	},
};
