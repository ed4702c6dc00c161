/*
 * Checks that a save without an answer goes on counting as something the record may hold. A mocked
 * `onSubmit` rejects first, and the next `submit` must hand it changes and a baseline that suit
 * both the values before and those sent. A mounted form keeps its lost saves in refs; with a
 * `record` they also go into a module-wide map, from which the second test reopens its forms.
 */
import { renderHook } from "@testing-library/react-native";
import { CHANGE_UNCONFIRMED, FormSubmitErrorType } from "@/tessaline";
import { type CustomFieldValue, changedCustomFields } from "@/utils/customFields";
import { mergeListChanges } from "@/utils/mergeListChanges";
import { requestTimings } from "@/utils/unconfirmedRequests";
import { useUnconfirmedSaves } from "./useUnconfirmedSaves";

/**
 * The cast leaves out the other properties: the configuration's id is the key by which entries are
 * matched, and the number is what changes.
 */
const field = (id: string, valueNumeric: number) =>
	({ valueNumeric, customFieldConfiguration: { id } }) as CustomFieldValue;
const crew = (hours: number) => field("crew", hours);
const season = (number: number) => field("season", number);
interface Values {
	title: string;
	team: string[];
	customFields: CustomFieldValue[];
}

/**
 * The hook must rethrow this very object, hence `toBe` in the tests.
 */
const lost = {
	errorType: FormSubmitErrorType.NetworkError,
	networkErrors: CHANGE_UNCONFIRMED,
};

test("undoing a save without an answer counts as a change, since the record may hold that save", async () => {
	// The window doesn't matter here: a form that stays mounted reads its own saves from a ref,
	// without filtering them by age.
	requestTimings.maxArrivalMs = 0;
	const save = jest.fn().mockRejectedValueOnce(lost).mockResolvedValue("saved");
	const { result } = renderHook(() => useUnconfirmedSaves<Values, string>({ onSubmit: save }));
	const before = { title: "Lawn", team: ["ben"], customFields: [crew(1), season(1)] };
	const sent = { title: "Roof", team: ["dana"], customFields: [crew(9), season(1)] };
	const { submit, withOriginalValues } = result.current;
	await expect(submit(sent, sent, before)).rejects.toBe(lost);
	// The refetched record may hold the unanswered save. It must not replace the form's values.
	expect(withOriginalValues({ ...sent, note: "Theirs" })).toEqual({ ...before, note: "Theirs" });

	// The original values, except for the season.
	const now = { ...before, customFields: [crew(1), season(2)] };
	// The hook ignores the changes passed here and compares with its baseline: "Roof", ["dana"],
	// crew 9 and season 1. All three fields of `now` differ from that, so all are sent.
	await submit(now, { customFields: now.customFields }, before);
	const [, changes, began] = save.mock.calls[1];
	expect(changes).toEqual(now);
	// Crew counts since 9 may be stored, season since 2 differs from the 1 in both states.
	expect(changedCustomFields(now.customFields, began.customFields)).toEqual(now.customFields);
	// Against the baseline ["dana"], "dana" is removed and "ben" added, which gives the same team
	// from either list.
	for (const newest of [before.team, sent.team])
		expect(mergeListChanges(newest, began.team, now.team)).toEqual(["ben"]);

	// After an answer, the record's content is certain again.
	await submit(now, {}, now);
	expect(save).toHaveBeenLastCalledWith(now, {}, now);
});

test("after a form with an unanswered save was left, a reopened one can undo it, and other records aren't affected", async () => {
	// A reopened form takes over saves given up less than this long before it opened, so the steps
	// of this test must fit in.
	requestTimings.maxArrivalMs = 500;
	const save = jest.fn().mockResolvedValue("saved");
	const [before, sent] = [{ price: 85 }, { price: 95 }];
	const open = (record?: string) =>
		renderHook(() => useUnconfirmedSaves<{ price: number }, string>({ record, onSubmit: save }))
			.result.current;
	for (const record of ["line", "line that shows it"]) {
		save.mockRejectedValueOnce(lost);
		await expect(open(record).submit(sent, sent, before)).rejects.toBe(lost);
	}

	// Another record has another key in the map, and without a `record` nothing was stored.
	for (const other of [open("another line"), open()]) {
		await other.submit(before, {}, before);
		expect(save).toHaveBeenLastCalledWith(before, {}, before);
	}
	// This record already shows 95. Both possible states equal the value, so the baseline stays 95
	// and no change is left.
	await open("line that shows it").submit(sent, {}, sent);
	expect(save).toHaveBeenLastCalledWith(sent, {}, sent);

	// 85 equals the original, so the baseline becomes the 95 that was sent, and 85 goes out as a
	// change.
	await open("line").submit(before, {}, before);
	expect(save).toHaveBeenLastCalledWith(before, before, sent);
});

test("a field that was empty and is cleared after a save without an answer is sent as cleared", async () => {
	const save = jest.fn().mockRejectedValueOnce(lost).mockResolvedValue("saved");
	const { submit } = renderHook(() =>
		useUnconfirmedSaves<{ deposit?: number | string }, string>({ onSubmit: save }),
	).result.current;
	await expect(submit({ deposit: 200 }, { deposit: 200 }, {})).rejects.toBe(lost);
	// A cleared field counts as equal to one that was missing, so the baseline takes the 200 and
	// the clearing is sent.
	await submit({ deposit: "" }, {}, {});
	expect(save).toHaveBeenLastCalledWith({ deposit: "" }, { deposit: "" }, { deposit: 200 });
});
