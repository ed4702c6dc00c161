import { feedTarget } from "./feedTarget";

const visit = { additionalData: { visitId: "7" } };

test.each([
	["a completed visit of a job", { linkType: "jobs", type: "visit", ...visit }, "Visit 7"],
	["a job that names a visit", { linkType: "jobs", type: "job", ...visit }, "Job 5"],
	["a visit that names another one", { linkType: "visits", type: "note", ...visit }, "Visit 7"],
	["a visit by itself", { linkType: "visits", type: "visit" }, "Visit 5"],
	["a request", { linkType: "work_requests", type: "request" }, "Request 5"],
	["a kind of tomorrow", { linkType: "contracts", type: "contract" }, undefined],
	["a kind that every object has", { linkType: "constructor", type: "x" }, undefined],
])("%s opens the right record", (_, item, expected) => {
	const target = feedTarget({ linkId: "5", deepLink: null, additionalData: null, ...item });
	expect(target && `${target.kind} ${target.id}`).toBe(expected);
});
