import { act, renderHook } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { FormProvider, useForm } from "react-hook-form";
import { files } from "@/platform/files";
import type { LocalFile } from "@/platform/pictures";
import { useCameraDraft } from "./useCameraDraft";

test("photos belong to the question whose camera took them, also after a restart", async () => {
	jest.spyOn(files, "find").mockImplementation(async (uri) => ({ uri }) as never);
	let draft: { photosOfCamera?: LocalFile[] } = {};
	const taken: string[] = [];
	const open = () => {
		const values = draft;
		const wrapper = ({ children }: PropsWithChildren) => {
			const form = useForm({ defaultValues: values });
			draft = form.getValues();
			return <FormProvider {...form}>{children}</FormProvider>;
		};
		const useInput = (name: string) =>
			useCameraDraft((photos) => taken.push(...photos.map(({ uri }) => `${name} ${uri}`)), name);
		return renderHook(() => ({ before: useInput("before"), after: useInput("after") }), {
			wrapper,
		});
	};
	const { result, rerender, unmount } = open();
	await act(async () => result.current.after.keepPhotos([{ uri: "file:///tap" } as LocalFile]));
	expect(taken).toEqual([]);
	rerender({});
	unmount();
	open();
	await act(async () => undefined);
	expect(taken).toEqual(["after file:///tap"]);
});
