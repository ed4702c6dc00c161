import { registerRootComponent } from "expo";
import { handleGeofenceEvent } from "@/modules/LocationTimers/backgroundEvents";
import { outside } from "@/platform/outside";

jest.mock("expo", () => ({
	...jest.requireActual("expo"),
	registerRootComponent: jest.fn(),
}));
jest.mock("./Root", () => ({ Root: () => null }));
jest.mock("@/modules/LocationTimers/backgroundEvents", () => ({ handleGeofenceEvent: jest.fn() }));

test("the start registers the phone's event handlers without rendering anything", async () => {
	globalThis.TESSALINE_ENV = { kept: true } as never;
	require("./start");
	expect(registerRootComponent).toHaveBeenCalledTimes(1);
	expect(globalThis.TESSALINE_ENV).toMatchObject({ kept: true, config: {} });

	await outside.send("geofence check", undefined);
	expect(handleGeofenceEvent).toHaveBeenCalledWith({ name: "check" });

	const failure = new Error("kit");
	const { config } = globalThis.TESSALINE_ENV as NonNullable<typeof TESSALINE_ENV>;
	config?.errorNotifier(failure, { componentStack: "Button" });
	expect(outside.reported("error")).toMatchObject([
		{ error: { message: "kit" }, details: { componentStack: "Button" } },
	]);
});
