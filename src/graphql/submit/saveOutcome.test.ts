import { CombinedGraphQLErrors } from "@apollo/client/errors";
import { PHONE_FULL } from "@/tessaline";
import {
	apolloFormSubmitPromise,
	fetchNewest,
	notSentError,
	saveOutcomeOf,
	submitChange,
	submitMessage,
	UnconfirmedError,
} from ".";

const lost = () => Promise.reject(new TypeError("Network request failed"));
const refused = () => Promise.reject(new CombinedGraphQLErrors({ errors: [{ message: "No" }] }));
const refusedField = async () => ({
	data: { data: { userErrors: [{ path: ["title"], message: "Enter a title" }] } },
});

test.each<[string, () => Promise<unknown>, string]>([
	[
		"a new record that no search could find",
		() => Promise.reject(new UnconfirmedError()),
		"unconfirmed",
	],
	["a new record without an answer", () => apolloFormSubmitPromise(lost), "unclear"],
	["a change without an answer", () => submitChange("1", lost, {}), "changeUnconfirmed"],
	["a message without an answer", () => submitMessage(lost), "messageUnconfirmed"],
	["a refused message", () => submitMessage(refused), "refused"],
	["a refused field", () => apolloFormSubmitPromise(refusedField), "refused"],
	["a record that was deleted", () => fetchNewest(async () => null), "deleted"],
	["a phone without room", () => Promise.reject(notSentError(PHONE_FULL)), "phoneFull"],
])("the outcome of a failed save: %s", async (_, save, outcome) => {
	expect(await save().catch(saveOutcomeOf)).toBe(outcome);
});
