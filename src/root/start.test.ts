import { registerRootComponent } from "expo";
import { outside } from "@/platform/outside";
import { handleGeofenceEvent } from "@/utils/geolocation/geofenceEvents";

jest.mock("expo", () => ({ registerRootComponent: jest.fn() }));
jest.mock("./Root", () => ({ Root: () => null }));
jest.mock("@/utils/geolocation/geofenceEvents", () => ({
	...jest.requireActual("@/utils/geolocation/geofenceEvents"),
	handleGeofenceEvent: jest.fn(),
}));

test("the start hears the phone's events without any interface", async () => {
	globalThis.TESSALINE_ENV = { kept: true } as never;
	require("./start");
	expect(registerRootComponent).toHaveBeenCalledTimes(1);
	expect(globalThis.TESSALINE_ENV).toMatchObject({ kept: true, config: {} });

	const params = {
		action: "ENTER",
		identifier: "visit-7",
		timestamp: "2026-05-04T08:00:00Z",
		location: { coords: { latitude: 51, longitude: -114, accuracy: 9 } },
	};
	await outside.send("headless event", { name: "heartbeat", params });
	expect(handleGeofenceEvent).not.toHaveBeenCalled();
	await outside.send("headless event", { name: "geofence", params });
	expect(handleGeofenceEvent).toHaveBeenCalledWith(
		expect.objectContaining({ action: "ENTER", identifier: "visit-7", latitude: 51 }),
	);

	const failure = new Error("kit");
	const { config } = globalThis.TESSALINE_ENV as NonNullable<typeof TESSALINE_ENV>;
	config?.errorNotifier(failure, { componentStack: "Button" });
	expect(outside.reported("error")).toMatchObject([
		{ error: { message: "kit" }, details: { componentStack: "Button" } },
	]);
});
