import { ADVANCED_LOGGING_ENABLED } from "@/utils/logging";
import { storage } from "@/utils/storage";
import { buildConfiguration } from "./configuration";

test.each([
	{ logsAll: false, sessions: 4, replays: 25, pictures: "MASK_NON_BUNDLED_ONLY" },
	{ logsAll: true, sessions: 100, replays: 100, pictures: "MASK_NONE" },
])("advanced logging $logsAll: $sessions % of the sessions are watched", (expected) => {
	storage.write(ADVANCED_LOGGING_ENABLED, expected.logsAll);
	const configuration = buildConfiguration();
	expect(configuration).toMatchObject({
		sessionSampleRate: expected.sessions,
		sessionReplay: { sampleRate: expected.replays, imagePrivacy: expected.pictures },
	});
	expect(configuration.sessionReplay.isOn).toBe(false);
	expect(configuration.sessionReplay.maskedScreens).toContain("EnterCardDetails");
});
