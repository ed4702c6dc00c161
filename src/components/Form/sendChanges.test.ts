import { outside } from "@/platform/outside";
import { CHANGE_UNCONFIRMED, FormSubmitErrorType } from "@/tessaline";
import { sendChanges } from "./sendChanges";

test.each([
	["no answer", new Error("Failed to fetch"), true, CHANGE_UNCONFIRMED],
	["a gateway that gave up", { statusCode: 524 }, true, CHANGE_UNCONFIRMED],
	["the service's own failure", { statusCode: 500 }, true, "x"],
	["a service that takes nothing just now", { statusCode: 429 }, true, "x"],
	["no network to begin with", new Error("Failed to fetch"), false, "x"],
])("of a change with %s it tells what is known", async (_, cause, isConnected, told) => {
	await outside.send("network", { isConnected });
	const failure = { errorType: FormSubmitErrorType.NetworkError, networkErrors: "x", cause };
	const save = sendChanges(() => Promise.reject(failure));
	await expect(save({ title: "Lawn" }, { title: "Lawn" }, {})).rejects.toEqual({
		...failure,
		networkErrors: told,
	});
	await outside.send("network", { isConnected: true });
});
