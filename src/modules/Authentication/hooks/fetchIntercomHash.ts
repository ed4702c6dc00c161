import { Platform } from "react-native";
import { getRequest } from "../requests";
import type { AccessToken } from "../tokens";

/** Fetches the hash that proves the user's identity to the support chat. Rejects if the service refuses. */
export async function fetchIntercomHash(accessToken: AccessToken): Promise<string> {
	const platform = Platform.OS === "android" ? "Android" : "iOS";
	const { data, errors } = await getRequest<{ user_hash?: string }>(
		`/tokens/intercom_user_hash?platform=${platform}`,
		accessToken,
	);
	if (errors) throw errors;
	return data.user_hash ?? "";
}
