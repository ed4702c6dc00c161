import type { IntlShape } from "react-intl";
import { alerts } from "@/platform/alerts";
import { settings } from "@/platform/settings";
import { PRIVACY_POLICY } from "@/utils/links";
import { openExternalUrl } from "@/utils/openExternalUrl";
import { storage, storeOptional } from "@/utils/storage";
import { messages } from "../../messages";

/** Deleted at sign-out, so each user is asked. */
const CONSENT_STORAGE_KEY = "voiceSharedWith";

/** Whether the user lets another company hear the conversation. Asks until it is allowed, and never again. */
export async function confirmVoiceSharing(
	formatMessage: IntlShape["formatMessage"],
): Promise<boolean> {
	const { ASSISTANT_PROVIDER: provider } = settings;
	if (!provider || storage.readString(CONSENT_STORAGE_KEY) === provider) return true;
	const isAllowed = await new Promise<boolean>((resolve) =>
		alerts.alert(
			formatMessage(messages.consentTitle, { provider }),
			formatMessage(messages.consentText, { provider }),
			[
				{
					text: formatMessage(messages.consentPolicy),
					onPress: () => {
						void openExternalUrl({ url: PRIVACY_POLICY });
						resolve(false);
					},
				},
				{
					text: formatMessage(messages.consentLater),
					style: "cancel",
					onPress: () => resolve(false),
				},
				{ text: formatMessage(messages.consentAllow), onPress: () => resolve(true) },
			],
		),
	);
	if (isAllowed) storeOptional(CONSENT_STORAGE_KEY, provider);
	return isAllowed;
}
