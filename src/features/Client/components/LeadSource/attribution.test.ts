import { convertSourceAttributionToAttributes, getSourceLabel } from "./attribution";

const friend = { __typename: "Client", id: "c", name: "Ruth" };
const own = { __typename: "CustomLeadSource", id: "s", label: "Yard sign" };
const app = { __typename: "Application", id: "a" };

test.each([
	["a choice from the list", { sourceText: "Google" }, "Google", ["manual", undefined, undefined]],
	["a friend", { sourceText: "Referral", source: friend }, "Referral", ["manual", "Client", "c"]],
	[
		"a source of the business's own",
		{ sourceText: "", source: own },
		"Yard sign",
		["manual", "CustomLeadSource", "s"],
	],
	["an app", { sourceText: "Website", source: app }, "Website", ["app", "App", "a"]],
])("%s is shown and saved", (_, attribution, label, [attributionType, sourceType, sourceId]) => {
	expect(getSourceLabel(attribution)).toBe(label);
	expect(convertSourceAttributionToAttributes(attribution)).toEqual({
		attributionType,
		sourceType,
		sourceId,
		sourceText: attribution.sourceText,
		metadata: undefined,
	});
});
