import { createIntl } from "react-intl";
import { settings } from "@/platform/settings";
import { pressInAlerts } from "../../../../../scripts/jest/pressInAlerts";
import { confirmVoiceSharing } from "./confirmVoiceSharing";

const { formatMessage } = createIntl({ locale: "en", onError: () => undefined });

test("asks before another company hears the assistant's conversations, until that is allowed", async () => {
	const alert = pressInAlerts("Not Now");
	expect(await confirmVoiceSharing(formatMessage)).toBe(true);
	expect(alert).not.toHaveBeenCalled();

	settings.ASSISTANT_PROVIDER = "Model Works";
	expect(await confirmVoiceSharing(formatMessage)).toBe(false);
	expect(alert.mock.calls[0]?.[1]).toMatch(/^Model Works gets your voice/);
	pressInAlerts("Allow");
	expect(await confirmVoiceSharing(formatMessage)).toBe(true);
	pressInAlerts("Not Now");
	expect(await confirmVoiceSharing(formatMessage)).toBe(true);
});
