/*
 * Checks what redaction removes and what it keeps, partly on `redact` alone and partly through the
 * browser's telemetry, whose reports can be read back from `outside`.
 */
import { outside } from "../outside";
import { telemetry } from "./index.web";
import { redact } from "./redact";

test("secrets are removed, whatever their field is called", () => {
	// Names are split into words: "APIKey" becomes "api" and "key" and goes, while "pinnedItem"
	// becomes "pinned" and "item" and stays.
	const record = {
		accessToken: "a",
		refresh_token: "b",
		"x-api-access-token": "c",
		APIKey: "d",
		pin: "1234",
		nested: [{ newPassword: "e", keyboard: "stays", pinnedItem: "stays" }],
	};
	expect(redact(record)).toEqual({ nested: [{ keyboard: "stays", pinnedItem: "stays" }] });
});

test("addresses lose their query, also within a sentence", () => {
	expect(
		redact("GET https://brisko.example/verify?t=secret failed, see wss://a.example/cable"),
	).toBe("GET https://brisko.example/verify failed, see wss://a.example/cable");
});

test("an error that contains the service's response only keeps its name, message, stack and status", () => {
	const error = Object.assign(new Error("Refused by https://brisko.example/api?q=Ann"), {
		statusCode: 403,
		bodyText: '{"client": "Ann"}',
	});
	outside.reset();
	// The same error is passed twice, since errors nested in the details must be reduced too.
	telemetry.error(error, { error });
	const shown = {
		name: "Error",
		message: "Refused by https://brisko.example/api",
		stack: expect.any(String),
		status: 403,
	};
	expect(outside.reported("error")).toEqual([{ error: shown, details: { error: shown } }]);
});

test("a record that contains itself doesn't stop the app", () => {
	const ring: Record<string, unknown> = { name: "ring" };
	// Each step through `self` is one level deeper, and the copy at depth 7 is replaced by "…",
	// which ends the recursion.
	ring.self = ring;
	expect(() => telemetry.event("seen", ring)).not.toThrow();
});

test("a very long text is read in a single pass", () => {
	const start = performance.now();
	// These texts have 200,000 to 600,000 characters, so a pattern that rescanned the rest from
	// each position would exceed the limit by far.
	for (const piece of ["a", "a.", "://"]) redact(piece.repeat(200_000));
	expect(performance.now() - start).toBeLessThan(2000);
});
