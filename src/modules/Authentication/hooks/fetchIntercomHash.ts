import { Platform } from "react-native";
import { getRequest } from "../requests";
import type { AccessToken } from "../tokens";

/** Proves to the support chat who the person is. Rejects with the service's refusal. */
export async function fetchIntercomHash(accessToken: AccessToken): Promise<string> {
	const platform = Platform.OS === "android" ? "Android" : "iOS";
	const { data, errors } = await getRequest<{ user_hash?: string }>(
		`/tokens/intercom_user_hash?platform=${platform}`,
		accessToken,
	);
	if (errors) throw errors;
	return data.user_hash ?? "";
}
