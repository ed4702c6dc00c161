import { act, renderHook } from "@testing-library/react-native";
import { useForm } from "react-hook-form";
import { outside } from "@/platform/outside";
import { useLocalCache } from "@/providers/LocalCache";
import { useInternalFormLocalCache } from "./useInternalFormLocalCache";

jest.mock("@/providers/LocalCache", () => ({
	...jest.requireActual("@/providers/LocalCache"),
	useLocalCache: jest.fn(),
}));

let stored: unknown;
/** Like the real one, it gives new functions once writing is suspended. */
jest.mocked(useLocalCache).mockImplementation(() => ({
	applyFromLocalCache: () => stored,
	setLocalCache: (values) => {
		stored = values;
	},
	removeLocalCache: () => {
		stored = undefined;
	},
}));

const open = () =>
	renderHook(() => {
		const form = useForm({ defaultValues: { title: "" } });
		const { isDirty } = form.formState;
		return { form, isDirty, draft: useInternalFormLocalCache(form, "NoteDraft", {}) };
	}).result;
const events = () =>
	outside
		.reported("event")
		.filter(({ service }) => service === "product analytics")
		.map(({ name }) => name);

beforeEach(outside.reset);

it("brings a draft back as a change, until it is saved", async () => {
	stored = { title: "Lawn" };
	const opened = open();
	expect(opened.current.form.getValues()).toEqual({ title: "Lawn" });
	expect(opened.current.isDirty).toBe(true);

	await act(() => opened.current.form.handleSubmit(() => undefined)());
	expect(stored).toBeUndefined();
	expect(events()).toEqual(["local_cache_save_success"]);
});

it("keeps a draft whose save failed, and drops one that is given up", async () => {
	stored = { title: "Lawn" };
	const opened = open();
	await act(() =>
		opened.current.form
			.handleSubmit(() => Promise.reject(new Error("No answer")))()
			.catch(() => undefined),
	);
	expect(stored).toEqual({ title: "Lawn" });
	act(() => opened.current.draft.removeLocalCache());
	expect(stored).toBeUndefined();
	expect(events()).toEqual(["local_cache_save_cancel"]);
});
