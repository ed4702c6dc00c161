import { outside } from "@/platform/outside";
import { initializeConnectivityTracking, logGraphQLOperationIfOffline } from "./index";

test("an outage writes one log line, with the operations that failed", async () => {
	initializeConnectivityTracking();
	outside.reset();
	logGraphQLOperationIfOffline("Home");
	await outside.send("network", { isConnected: false });
	await outside.send("network", { isConnected: false, type: "cellular" });
	for (const name of ["Home", "Schedule", "Home"]) logGraphQLOperationIfOffline(name);
	expect(outside.reported("event")).toEqual([]);

	await outside.send("network", { isConnected: true });
	await outside.send("network", { isConnected: true, type: "cellular" });
	expect(outside.reported("event")).toMatchObject([
		{ name: "Connectivity loss", details: { failed_operations: { Home: 2, Schedule: 1 } } },
	]);
});
