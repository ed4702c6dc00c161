import { act, renderHook } from "@testing-library/react-native";
import { createElement, type PropsWithChildren } from "react";
import { IntlProvider } from "react-intl";
import { files } from "@/platform/files";
import { StatusCode } from "@/providers/FileUpload";
import type { AddedFile } from "./attachedFiles";
import { useRestoredFiles } from "./useRestoredFiles";

const wrapper = ({ children }: PropsWithChildren) =>
	createElement(IntlProvider, { locale: "en" }, children);

test("a photo that uploads on one screen isn't uploaded again by another that shows the same list, unless it was lost", async () => {
	jest.spyOn(files, "find").mockImplementation(async (uri) => ({ uri }) as never);
	const running = { uuid: "1", sourcePath: "file:1", status: StatusCode.InProgress } as AddedFile;
	const show = async (isKept: boolean, photo = running) => {
		const view = renderHook(
			({ added }: { added: AddedFile[] }) => useRestoredFiles(added, () => undefined, isKept),
			{ initialProps: { added: [] }, wrapper },
		);
		await act(async () => view.rerender({ added: [photo] }));
		return view.result.current.restoredFiles.length;
	};
	expect(await show(true)).toBe(0);
	expect(await show(true, { ...running, errorMessage: "No connection" })).toBe(1);
	// A form's draft is.
	expect(await show(false)).toBe(1);
});
