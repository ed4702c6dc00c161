import { act, renderHook } from "@testing-library/react-native";
import { outside } from "@/platform/outside";
import { openRecords } from "@/platform/records";
import { KEY_PREFIX, storage } from "@/utils/storage";
import { useClearMediaCache } from "./useClearMediaCache";

jest.mock("@/providers/FileUpload", () => ({
	useFileUploadManagerRef: () => ({
		getSnapshot: () => ({
			context: { managedFiles: [{ sourceFile: { uri: "file:///c/sent.jpg" } }] },
		}),
	}),
}));

jest.mock("react-intl", () => ({
	...jest.requireActual("react-intl"),
	useIntl: () => ({ formatMessage: () => "" }),
}));

test("photos that an upload, a queued form or a draft still names stay", async () => {
	storage.write(`${KEY_PREFIX}:1:2:QuoteCreate`, { files: ["file:///c/draft.jpg"] });
	await openRecords("formSubmission").save("one", { values: { photo: "file:///c/form.jpg" } });
	const names = ["draft.jpg", "form.jpg", "sent.jpg", "old.jpg"];
	outside.answer(
		"files in the phone's cache?",
		names.map((name) => ({ name, size: 1 })),
	);
	const { result } = renderHook(useClearMediaCache);
	await act(() => result.current.clearMediaCache());
	expect(outside.reported("phone's cache cleared")).toEqual([["old.jpg"]]);
	expect(result.current.isCleared).toBe(true);
});
