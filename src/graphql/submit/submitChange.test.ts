import { outside } from "@/platform/outside";
import { CHANGE_UNCONFIRMED } from "@/tessaline";
import { pause } from "@/utils/pause";
import { requestTimings } from "@/utils/unconfirmedRequests";
import { submitChange } from ".";

const lost = new Error("Failed to fetch");

test.each([
	["no answer", lost, true, CHANGE_UNCONFIRMED],
	["a gateway that gave up", { message: "x", statusCode: 524 }, true, CHANGE_UNCONFIRMED],
	["the service's own failure", { message: "x", statusCode: 500 }, true, "x"],
	["a service that takes nothing just now", { message: "x", statusCode: 429 }, true, "x"],
	["no network to begin with", lost, false, lost.message],
])("a change with %s reports what is known", async (_, cause, isConnected, networkErrors) => {
	await outside.send("network", { isConnected });
	const save = submitChange("told", () => Promise.reject(cause), {});
	await expect(save).rejects.toMatchObject({ networkErrors, cause });
	await outside.send("network", { isConnected: true });
});

test.each([
	["that corrects it", "line", { id: 1, line: [{ price: 59 }] }, true],
	["that says the same", "line", { id: 1, line: [{ price: 95 }] }, false],
	["of something else in it", "line", { id: 1, line: [{ name: "Hedge" }] }, false],
	["of another record", "other line", { id: 1, line: [{ price: 59 }] }, false],
])("a change %s waits for one that may still arrive: %#", async (told, record, next, waits) => {
	requestTimings.maxArrivalMs = 200;
	const begun = Date.now();
	const sent = { id: 1, line: [{ price: 95 }] };
	const first = submitChange(`line ${told}`, () => Promise.reject(lost), sent);
	await expect(first).rejects.toBeTruthy();
	await submitChange(`${record} ${told}`, async ({ variables }) => ({ data: variables }), next);
	expect(Date.now() - begun >= 200).toBe(waits);
});

test("a change waits for an earlier one that the service is still at, and for its own turn", async () => {
	const done: number[] = [];
	const save = (price: number, ms: number) =>
		submitChange(
			"slow line",
			async ({ variables }) => {
				await pause(ms);
				done.push(variables.price);
				return { data: variables };
			},
			{ price },
		);
	await Promise.all([save(95, 60), save(59, 30), save(60, 0)]);
	expect(done).toEqual([95, 59, 60]);
});
