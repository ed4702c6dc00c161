import { act, renderHook, waitFor } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { FormProvider, useForm } from "react-hook-form";
import { files } from "@/platform/files";
import { DEFAULT_FORM_STATE, type QuoteCreateFormState } from "./formState";
import { useStoredCopies } from "./useStoredCopies";

const picture = (id: string) => ({
	id,
	url: `file:///cache/${id}.jpg`,
	storedUrl: `https://files.example/${id}.jpg`,
	contentType: "image/jpeg",
	fileName: `${id}.jpg`,
	fileSize: 1,
});

it("shows the service's copy of a draft's picture once the phone has lost its own", async () => {
	jest
		.spyOn(files, "find")
		.mockImplementation(async (uri) => (uri.includes("kept") ? { uri } : undefined));
	const form: { current?: ReturnType<typeof useForm<QuoteCreateFormState>> } = {};
	const Around = ({ children }: PropsWithChildren) => {
		form.current = useForm({ defaultValues: DEFAULT_FORM_STATE });
		return <FormProvider {...form.current}>{children}</FormProvider>;
	};
	renderHook(useStoredCopies, { wrapper: Around });
	// A draft is taken up after the form stands.
	await act(async () =>
		form.current?.setValue("quoteImagesSection", { files: [picture("kept"), picture("lost")] }),
	);
	await waitFor(() =>
		expect(form.current?.getValues("quoteImagesSection").files.map(({ url }) => url)).toEqual([
			"file:///cache/kept.jpg",
			"https://files.example/lost.jpg",
		]),
	);
});
