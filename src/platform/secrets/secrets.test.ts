import type { Secrets } from "./types";

const mockEntries = new Set([
	"@refreshToken",
	"com.brisko.phone",
	"1234567890:*",
	"com.google.iid.checkin",
	"com.firebase.FIRInstallations.installations",
]);
jest.mock("react-native-keychain", () => ({
	getAllGenericPasswordServices: async () => [...mockEntries],
	resetGenericPassword: async ({ service }: { service: string }) => mockEntries.delete(service),
}));
jest.mock("../kv", () => ({ kv: { keys: () => [] } }));

test("a new installation finds nobody signed in, and leaves the push service its name for the phone", async () => {
	const { secrets } = jest.requireActual<{ secrets: Secrets }>("./index");
	expect(await secrets.keys()).toEqual([]);
	expect([...mockEntries]).toEqual([
		"1234567890:*",
		"com.google.iid.checkin",
		"com.firebase.FIRInstallations.installations",
	]);
});
