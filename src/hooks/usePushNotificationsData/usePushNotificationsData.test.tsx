/** @jest-environment ./service/testEnvironment.js */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { showScreen } from "../../../scripts/jest/showScreen";
import { startStandIn } from "../../../scripts/jest/standIn";

let service: Awaited<ReturnType<typeof startStandIn>>;
beforeAll(async () => {
	service = await startStandIn();
	await service.signIn();
});
afterAll(() => service.stop());

const person = async () => (await service.control("records", { type: "User" }))[0];

/** Toggles one setting at each press, like a switch. */
function show(userId: string) {
	showScreen(() => {
		const { Text } = require("@/tessaline");
		const { PressableRow } = require("@/tessaline");
		const { usePushNotificationsData } = require(".");
		return function Kind() {
			const { settings, isKnown, mutationError, onUpdateSettings } =
				usePushNotificationsData(userId);
			const text = `${isKnown ? "" : "un"}known ${settings.clientMessage ? "on" : "off"}${mutationError ? " failed" : ""}`;
			return (
				<PressableRow onPress={() => onUpdateSettings({ clientMessage: !settings.clientMessage })}>
					<Text>{text}</Text>
				</PressableRow>
			);
		};
	});
}

test("after several quick changes the last one is stored, and a refused one is reverted", async () => {
	const { id } = await person();
	show(id);
	await screen.findByText("known on");
	for (const now of ["off", "on", "off"]) {
		fireEvent.press(screen.getByText(/^known/));
		expect(await screen.findByText(`known ${now}`)).toBeTruthy();
	}
	await waitFor(async () =>
		expect((await person()).pushNotificationSettings).toMatchObject({
			clientMessage: false,
			newRequest: true,
		}),
	);

	await service.control("fail", {
		operation: "UpsertUser",
		kind: "userErrors",
		userErrors: [{ path: [], message: "No" }],
		times: 1,
	});
	fireEvent.press(screen.getByText("known off"));
	expect(await screen.findByText("known off failed")).toBeTruthy();
});
