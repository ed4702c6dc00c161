import { files } from "@/platform/files";
import { outside } from "@/platform/outside";
import { telemetry } from "@/platform/telemetry";
import { StatusCode } from "@/tessaline";
import { buildFileUpload } from "../buildFileUpload";
import type { FileUpload } from "../types";
import { createUploadQueue } from "./createUploadQueue";

/** A storage whose responses the test controls. */
class Request {
	static all: Request[] = [];
	upload: { onprogress?: (event: { loaded: number; total: number }) => void } = {};
	status = 0;
	responseText = "";
	url = "";
	onload?: () => void;
	onerror?: () => void;
	onabort?: () => void;
	onloadend?: () => void;
	timeout = 0;
	constructor() {
		Request.all.push(this);
	}
	open(_method: string, url: string) {
		this.url = url;
	}
	/** Like Android, which reports its own time limit as a lost connection. */
	send() {
		if (this.timeout) setTimeout(() => this.loseConnection(), this.timeout);
	}
	setRequestHeader() {}
	abort() {
		this.onabort?.();
		this.onloadend?.();
	}
	answer(status: number, text = "") {
		this.status = status;
		this.responseText = text;
		this.onload?.();
		this.onloadend?.();
	}
	loseConnection(text = "") {
		this.responseText = text;
		this.onerror?.();
		this.onloadend?.();
	}
}

const settle = () => new Promise((resolve) => setTimeout(resolve));
const originalRequest = globalThis.XMLHttpRequest;
let reports: [what: string, upload: FileUpload][];
let authorizations: number;
/** The service's first answer. */
let unauthorized: Error[];

function start(count: number, name = "Lawn.jpg", content: Blob | null = new Blob(["x"])) {
	const report = (what: string) => (upload: FileUpload) => reports.push([what, upload]);
	const queue = createUploadQueue({
		getUploadParams: () => async () => {
			const failure = unauthorized.shift();
			if (failure) throw failure;
			return { url: "http://storage/files", key: `${++authorizations}-${name}` };
		},
		callbacks: () => ({
			onUploadPostponed: report("waits"),
			onUploadStart: report("starts"),
			onUploadComplete: report("ends"),
			onUploadError: report("fails"),
		}),
	});
	const items = Array.from({ length: count }, () => {
		const sourceFile = {
			uri: "blob:1",
			name,
			type: "image/jpeg",
			size: 9,
			file: content ?? undefined,
		};
		return { sourceFile, fileUpload: buildFileUpload(sourceFile, "batch", count) };
	});
	queue.uploadFiles(items);
	return { queue, uuids: items.map(({ fileUpload }) => fileUpload.uuid) };
}
const reported = (what: string) => reports.filter(([one]) => one === what).map(([, one]) => one);

beforeEach(() => {
	Request.all = [];
	reports = [];
	authorizations = 0;
	unauthorized = [];
	globalThis.XMLHttpRequest = Request as never;
});
afterEach(async () => {
	jest.useRealTimers();
	globalThis.XMLHttpRequest = originalRequest;
	await outside.send("network", { isConnected: true });
});

test("four files are uploaded at a time; a stopped one makes room for the next, and none is uploaded twice", async () => {
	const { queue, uuids } = start(10);
	await settle();
	expect(Request.all).toHaveLength(4);
	for (const stopped of [0, 1, 2, 3, 9]) queue.stop(uuids[stopped] as string);
	await settle();
	expect(Request.all).toHaveLength(8);
	for (const request of Request.all.slice(4)) request.answer(204);
	await settle();
	for (const request of Request.all.slice(8)) request.answer(204);
	expect(reported("ends").map(({ uuid }) => uuid)).toEqual(uuids.slice(4, 9));
});

test("an upload that lost its connection is repeated with a new authorisation when the queue is resumed", async () => {
	const { queue, uuids } = start(2);
	await settle();
	await outside.send("network", { isConnected: false });
	Request.all[0]?.loseConnection();
	Request.all[1]?.answer(403);
	await settle();
	expect(reported("waits")).toMatchObject([{ uuid: uuids[0], status: StatusCode.Pending }]);
	expect(reported("fails")).toMatchObject([{ uuid: uuids[1], status: StatusCode.Failed }]);

	await outside.send("network", { isConnected: true });
	queue.resume();
	await settle();
	Request.all[2]?.answer(204);
	expect(Request.all).toHaveLength(3);
	const arrived = reported("ends").at(-1);
	expect(arrived).toMatchObject({ uuid: uuids[0], progress: 1, key: "3-Lawn.jpg" });
});

test("an upload that hangs since the connection was lost doesn't hold up the others after the reconnection", async () => {
	const { queue } = start(3);
	await settle();
	await outside.send("network", { isConnected: false });
	const [, ...lost] = Request.all;
	for (const request of lost) request.loseConnection();
	await settle();
	await outside.send("network", { isConnected: true });
	queue.resume();
	for (const at of [3, 4]) {
		await settle();
		Request.all[at]?.answer(204);
	}
	await settle();
	expect(reported("ends").filter(({ progress }) => progress === 1)).toHaveLength(2);
});

test("an upload whose failure is reported only after the reconnection is repeated automatically", async () => {
	const { queue } = start(1);
	await settle();
	queue.resume();
	Request.all[0]?.loseConnection();
	await settle();
	expect([Request.all.length, reported("waits").length]).toEqual([2, 0]);
});

test.each<[string, (request?: Request) => void]>([
	["a connection that breaks under an online phone", (request) => request?.loseConnection()],
	["a busy storage", (request) => request?.answer(503)],
	["a storage that is asked too often", (request) => request?.answer(429)],
	[
		"an authorisation that ran out",
		(request) =>
			request?.answer(403, "<Code>AccessDenied</Code><Message>Policy expired.</Message>"),
	],
])("%s is retried a few times, and again later, while the file only waits", async (_, fail) => {
	jest.useFakeTimers();
	const { queue } = start(1);
	for (let attempt = 0; attempt < 5; attempt++) {
		await jest.advanceTimersByTimeAsync(6000);
		expect([Request.all.length, reported("waits").length]).toEqual([attempt + 1, 0]);
		fail(Request.all[attempt]);
	}
	await jest.advanceTimersByTimeAsync(60_000);
	expect([Request.all.length, reported("waits").length]).toEqual([5, 1]);
	expect(reported("fails")).toEqual([]);
	queue.sendPostponed();
	await jest.advanceTimersByTimeAsync(0);
	Request.all[5]?.answer(204);
	expect(reported("ends").at(-1)).toMatchObject({ progress: 1, key: "6-Lawn.jpg" });
});

test("a service that can't authorise a file just now is asked again", async () => {
	unauthorized = [Object.assign(new Error("Response not successful"), { statusCode: 503 })];
	start(1);
	await settle();
	await settle();
	expect([Request.all.length, reported("waits").length]).toEqual([1, 0]);
});

test("a stream that closes is repeated four times", async () => {
	start(1);
	await settle();
	for (let attempt = 0; attempt < 5; attempt++)
		Request.all[attempt]?.loseConnection("Stream Closed");
	await settle();
	expect(reported("starts").map(({ retries }) => retries)).toEqual([0, 1, 2, 3, 4]);
	expect(reported("waits")).toHaveLength(1);
});

test("a photo that the phone has deleted fails, since no connection would bring it back", async () => {
	jest.spyOn(files, "find").mockResolvedValue(undefined);
	await outside.send("network", { isConnected: false });
	start(1, "Lawn.jpg", null);
	await settle();
	Request.all[0]?.loseConnection();
	await settle();
	expect([reported("waits").length, reported("fails").length]).toEqual([0, 1]);

	// Phones refuse to look for a signature, which is no file.
	jest.spyOn(files, "find").mockRejectedValue(new Error("Not a file"));
	start(1, "signature.png", null);
	await settle();
	Request.all[1]?.loseConnection();
	await settle();
	expect([reported("waits").length, reported("fails").length]).toEqual([1, 1]);
});

test("eight photos arrive over a line that carries 10 KB/s and breaks every two and a half minutes", async () => {
	jest.useFakeTimers();
	const { queue } = start(8);
	const sent = new Map<Request, number>();
	const ended = new Set<Request>();
	let total = 0;
	for (let second = 1; second <= 20 * 60; second++) {
		await jest.advanceTimersByTimeAsync(1000);
		if (second % 30 === 0) queue.sendPostponed();
		const open = Request.all.filter((request) => !ended.has(request));
		for (const request of open) {
			total += 10 / open.length;
			sent.set(request, (sent.get(request) ?? 0) + 10 / open.length);
			const hasArrived = (sent.get(request) ?? 0) >= 600;
			if (!hasArrived && second % 150) continue;
			ended.add(request);
			if (hasArrived) request.answer(204);
			else request.loseConnection();
		}
	}
	const arrived = reported("ends").filter(({ progress }) => progress === 1);
	expect(arrived).toHaveLength(8);
	expect(total).toBeLessThan(8 * 600 * 2);
});

test("a video may take longer than ten minutes, while a dead connection is given up after them", async () => {
	jest.useFakeTimers();
	start(2);
	await jest.advanceTimersByTimeAsync(0);
	const [video, dead] = Request.all;
	for (let minute = 1; minute <= 15; minute++) {
		await jest.advanceTimersByTimeAsync(60_000);
		video?.upload.onprogress?.({ loaded: minute, total: 15 });
		expect(reported("waits")).toHaveLength(minute < 10 ? 0 : 1);
	}
	video?.answer(204);
	await jest.advanceTimersByTimeAsync(0);
	expect(Request.all).toEqual([video, dead]);
	expect(reported("ends").map(({ progress }) => progress)).toEqual([0, 1]);
});

test("neither the log nor the screen gets the signed request that a refusal repeats", async () => {
	const log = jest.spyOn(telemetry, "error");
	start(1);
	await settle();
	Request.all[0]?.answer(403, "<Error><Code>AccessDenied</Code><Signed>s3cret</Signed></Error>");
	await settle();
	const told = JSON.stringify([log.mock.calls, reported("fails")]);
	expect(told).toContain("AccessDenied");
	expect(told).not.toContain("s3cret");
});

test.each(["Invoice #12.pdf", "Who? Me.pdf"])(
	"%s can be opened where it was stored",
	async (name) => {
		start(1, name);
		await settle();
		const url = new URL(reported("starts")[0]?.uploadUrl ?? "");
		expect([decodeURIComponent(url.pathname), url.hash, url.search]).toEqual([
			`/files/1-${name}`,
			"",
			"",
		]);
	},
);
