import { Platform } from "react-native";
import { authenticatedGetRequest } from "../requests";

/** Proves to the support chat who the person is. Rejects with the service's refusal. */
export async function fetchIntercomHash(): Promise<string> {
	const platform = Platform.OS === "android" ? "Android" : "iOS";
	const { data, errors } = await authenticatedGetRequest<{ user_hash?: string }>(
		`/tokens/intercom_user_hash?platform=${platform}`,
	);
	if (errors) throw errors;
	return data.user_hash ?? "";
}
