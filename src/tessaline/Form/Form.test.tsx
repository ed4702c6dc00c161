import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { createRef, type ReactNode } from "react";
import { Keyboard } from "react-native";
import { Button } from "../Button";
import { TessalineContext, TessalineFormContext, tessalineContextDefaultValues } from "../context";
import { InputText } from "../InputText";
import { Form } from "./Form";
import { type FormHandle, type FormProps, FormSubmitErrorType } from "./types";

interface Values {
	title: string;
	notes?: string;
}

const networkError = { errorType: FormSubmitErrorType.NetworkError, networkErrors: "No answer" };

let told: string[];
let guard: { alwaysPreventBack: boolean; shouldShowAlert: boolean; asksAboutLoss: boolean };
let drafts: unknown[];
let form: FormHandle<Values>;

const tell =
	<Result,>(what: string, answer?: Result) =>
	() => {
		told.push(what);
		return answer as Result;
	};

const show = (
	props: Partial<FormProps<Values, string>>,
	{ isOnline = true, fields }: { isOnline?: boolean; fields?: ReactNode } = {},
) => {
	const formRef = createRef<FormHandle<Values>>();
	const kit = {
		...tessalineContextDefaultValues,
		isOnline,
		onLogError: tell("logged"),
		showAlert: (title: string) => told.push(title),
	};
	render(
		<TessalineContext value={kit}>
			<TessalineFormContext
				value={{
					useConfirmBeforeBack: ({ showLostProgressMessage, onAcceptEvent, ...options }) => {
						guard = { ...options, asksAboutLoss: showLostProgressMessage };
						if (!guard.asksAboutLoss) expect(onAcceptEvent).toBeUndefined();
						return { current: tell("guard removed") };
					},
					useInternalFormLocalCache: ({ formState }) => {
						if (formState.isSubmitSuccessful) drafts = [];
						return formCache;
					},
				}}
			>
				<Form<Values, string>
					formRef={formRef}
					localCacheKey="NoteDraft"
					onSubmit={async () => "result"}
					onSubmitSuccess={(result) => told.push(result)}
					onSubmitError={tell("error")}
					renderStickySection={(submit, _label, isBusy) => (
						<Button label="Save" onPress={submit} loading={isBusy} />
					)}
					{...props}
				>
					{fields ?? (
						<InputText
							name="title"
							placeholder="Title"
							validations={{ required: "Enter a title" }}
						/>
					)}
				</Form>
			</TessalineFormContext>
		</TessalineContext>,
	);
	form = formRef.current as FormHandle<Values>;
};
const formCache = {
	setLocalCache: (values: unknown) => drafts.push(values),
	removeLocalCache: () => undefined,
};

const type = (label: string, text: string) =>
	fireEvent.changeText(screen.getByLabelText(label), text);
const save = () =>
	act(async () => {
		fireEvent.press(screen.getByText("Save"));
	});

beforeEach(() => {
	told = [];
	drafts = [];
	jest.spyOn(Keyboard, "dismiss").mockImplementation(tell("keyboard closed"));
});

it.each([
	{
		ends: "by a rule",
		title: "",
		props: {},
		tells: [],
		keepsDraft: true,
	},
	{
		ends: "refused",
		title: "Lawn",
		props: { onBeforeSubmit: async () => false },
		tells: [],
		keepsDraft: true,
	},
	{
		ends: "failed",
		title: "Lawn",
		props: { onSubmit: () => Promise.reject(networkError) },
		tells: ["keyboard closed", "error"],
		keepsDraft: true,
	},
	{
		ends: "saved",
		title: "Lawn",
		props: { onBeforeSubmit: () => true },
		tells: ["keyboard closed", "guard removed", "result"],
		keepsDraft: false,
	},
])("a save that ends $ends", async ({ title, props, tells, keepsDraft }) => {
	show(props);
	type("Title", "Lawn care");
	type("Title", title);
	await save();
	expect(told).toEqual(tells);
	expect(drafts.length > 0).toBe(keepsDraft);
	expect(guard).toMatchObject({ alwaysPreventBack: false, shouldShowAlert: true });
	expect(form.getValues("title")).toBe(title);
});
