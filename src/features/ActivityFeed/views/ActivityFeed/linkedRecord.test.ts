import { findLinkedRecord } from "./linkedRecord";

const visitMetadata = { additionalData: { visitId: "7" } };

test.each([
	["a completed visit of a job", { linkType: "jobs", type: "visit", ...visitMetadata }, "Visit 7"],
	["a job that names a visit", { linkType: "jobs", type: "job", ...visitMetadata }, "Job 5"],
	[
		"a visit that names another one",
		{ linkType: "visits", type: "note", ...visitMetadata },
		"Visit 7",
	],
	["a visit by itself", { linkType: "visits", type: "visit" }, "Visit 5"],
	["a request", { linkType: "work_requests", type: "request" }, "Request 5"],
	["a type that the app doesn't know", { linkType: "contracts", type: "contract" }, undefined],
	[
		"a type with the name of a property that every object has",
		{ linkType: "constructor", type: "x" },
		undefined,
	],
])("%s opens the right record", (_, item, expected) => {
	const linkedRecord = findLinkedRecord({
		linkId: "5",
		deepLink: null,
		additionalData: null,
		...item,
	});
	expect(linkedRecord && `${linkedRecord.kind} ${linkedRecord.id}`).toBe(expected);
});
