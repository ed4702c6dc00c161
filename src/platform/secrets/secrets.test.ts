import { AppState } from "react-native";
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

test("in a new installation no user is signed in, and the push service keeps its registration", async () => {
	// Even if somebody opens an iPhone's app, it starts like this.
	AppState.currentState = "background";
	const { secrets } = jest.requireActual<{ secrets: Secrets }>("./index");
	expect(await secrets.keys()).toEqual([]);
	expect([...mockEntries]).toEqual([
		"1234567890:*",
		"com.google.iid.checkin",
		"com.firebase.FIRInstallations.installations",
	]);
});
