import { outside } from "@/platform/outside";
import { CHANGE_UNCONFIRMED, FormSubmitErrorType } from "@/tessaline";
import { sendChanges } from "./sendChanges";

test.each([
	["no answer", "Failed to fetch", true, CHANGE_UNCONFIRMED],
	["a gateway that gave up", "Received status code 504", true, CHANGE_UNCONFIRMED],
	["the service's own failure", "Received status code 500", true, "Received status code 500"],
	["no network to begin with", "Failed to fetch", false, "Failed to fetch"],
])("of a change with %s it tells what is known", async (_, networkErrors, isConnected, told) => {
	await outside.send("network", { isConnected });
	const failure = { errorType: FormSubmitErrorType.NetworkError, networkErrors };
	const save = sendChanges(() => Promise.reject(failure));
	await expect(save({ title: "Lawn" }, { title: "Lawn" }, {})).rejects.toEqual({
		...failure,
		networkErrors: told,
	});
	await outside.send("network", { isConnected: true });
});
