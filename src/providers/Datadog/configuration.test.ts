import { ADVANCED_LOGGING_ENABLED } from "@/utils/logging";
import { storage } from "@/utils/storage";
import { buildConfiguration, withoutQuery } from "./configuration";

test.each([
	{ logsAll: false, sessions: 4, traces: 10, replays: 25, pictures: "MASK_NON_BUNDLED_ONLY" },
	{ logsAll: true, sessions: 100, traces: 100, replays: 100, pictures: "MASK_NONE" },
])("advanced logging $logsAll: $sessions % of the sessions are watched", (expected) => {
	storage.write(ADVANCED_LOGGING_ENABLED, expected.logsAll);
	const configuration = buildConfiguration();
	expect(configuration).toMatchObject({
		sessionSampleRate: expected.sessions,
		resourceTracingSampleRate: expected.traces,
		sessionReplay: { sampleRate: expected.replays, imagePrivacy: expected.pictures },
	});
	expect(configuration.sessionReplay.maskedScreens).toContain("EnterCardDetails");
});

test("a signed address loses its signature", () => {
	expect(withoutQuery("https://files.example.com/a.jpg?X-Signature=s3cret&b=1\n#x")).toBe(
		"https://files.example.com/a.jpg",
	);
});
