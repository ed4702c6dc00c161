import { RECORD_DELETED } from "@/tessaline";
import { defaultRequestTimings, requestTimings } from "@/utils/unconfirmedRequests";
import { retryFetchNewest } from "./retryFetchNewest";

beforeEach(() => {
	jest.useFakeTimers();
	Object.assign(requestTimings, defaultRequestTimings);
});
afterEach(() => jest.useRealTimers());

const broken = async () => {
	throw new TypeError("Network request failed");
};
const never = () => new Promise<never>(() => undefined);
const noAnswer = expect.objectContaining({ errorType: "NetworkError" });

test.each<[string, (() => Promise<string | null>)[], outcome: unknown, asked: number]>([
	["goes on after a short break in the connection", [broken], "the quote", 2],
	[
		"ends at once if the record was deleted",
		[async () => null],
		{ networkErrors: RECORD_DELETED },
		1,
	],
	["ends like a save without an answer on a dead line", [never], noAnswer, 1],
])("what a save depends on %s", async (_, troubles, expected, asked) => {
	const fetch = jest.fn(async () => "the quote" as string | null);
	for (const trouble of troubles) fetch.mockImplementationOnce(trouble);
	const outcome = retryFetchNewest(fetch).catch((error) => error);
	await jest.advanceTimersByTimeAsync(60_000);
	expect(await outcome).toEqual(
		typeof expected === "string" || expected === noAnswer
			? expected
			: expect.objectContaining(expected),
	);
	expect(fetch).toHaveBeenCalledTimes(asked);
});
