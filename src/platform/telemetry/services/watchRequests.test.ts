import { watchRequests } from "./watchRequests";

test("each request is reported once, without its query, and otherwise unchanged", async () => {
	const send = jest.fn(async (address: string) => {
		if (address.includes("down")) throw new TypeError("Network request failed");
		return { status: 201 } as Response;
	});
	globalThis.fetch = send as typeof fetch;
	const told: unknown[] = [];
	watchRequests(({ method, address, status }) => told.push([method, address, status]));

	const options = { method: "POST" };
	expect(await fetch("https://brisko.example/api?q=Ann", options)).toEqual({ status: 201 });
	await expect(fetch("https://brisko.example/down")).rejects.toThrow("Network request failed");
	await fetch("https://api2.amplitude.com/2/httpapi", options);
	expect(send).toHaveBeenCalledWith("https://brisko.example/api?q=Ann", options);
	expect(told).toEqual([
		["POST", "https://brisko.example/api", 201],
		["GET", "https://brisko.example/down", 0],
	]);
});
