import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { FormProvider, type UseFormReturn, useForm } from "react-hook-form";
import { TextInput } from "react-native";
import { SurroundingFormContext } from "./surroundingForm";
import { useFieldValue } from "./useFieldValue";
import { type FormControllerOptions, useFormController } from "./useFormController";

let form: UseFormReturn;

function Field({ shown, ...options }: FormControllerOptions & { shown?: string }) {
	const { field, error } = useFormController(options);
	const value = useFieldValue(field, shown);
	return (
		<TextInput
			testID={options.name}
			value={String(value ?? "")}
			accessibilityHint={error?.message}
			onChangeText={field.onChange}
			onBlur={field.onBlur}
		/>
	);
}

function Fields({ children }: React.PropsWithChildren) {
	form = useForm({ defaultValues: { title: "Lawn" } }) as unknown as UseFormReturn;
	return (
		<SurroundingFormContext value={form.control}>
			<FormProvider {...form}>{children}</FormProvider>
		</SurroundingFormContext>
	);
}

it.each([
	["text", "", ""],
	["number", 0, 0],
	["switch", false, false],
	["absent", undefined, undefined],
	["null", null, undefined],
])("an unedited field that starts as %s saves what it shows", async (name, value, saved) => {
	render(
		<Fields>
			<Field name={name} value={value} />
		</Fields>,
	);
	const save = jest.fn();
	await act(() => form.handleSubmit(save)());
	expect(save.mock.calls[0][0][name]).toBe(saved);
});

it.each(["email", "property.street1", "emails.0.address", "a.b.c.d"])(
	"a failed rule of type %s is shown at its field",
	async (name) => {
		render(
			<Fields>
				<Field name={name} validations={{ required: "Enter something" }} />
			</Fields>,
		);
		await act(() => form.handleSubmit(jest.fn())());
		expect(screen.getByTestId(name).props.accessibilityHint).toBe("Enter something");
	},
);

it("saves a text that the screen has set", () => {
	let suggest = (_street: string) => {};
	function Address() {
		const [street, setStreet] = useState<string>();
		suggest = setStreet;
		return <Field name="street" shown={street} />;
	}
	render(
		<Fields>
			<Address />
		</Fields>,
	);
	fireEvent.changeText(screen.getByTestId("street"), "12 Main");
	act(() => suggest("12 Main Street"));
	expect(form.getValues("street")).toBe("12 Main Street");
});

it("validates a field without a form once it has lost the focus", async () => {
	render(<Field name="alone" validations={{ required: "Enter something" }} />);
	const field = () => screen.getByTestId("alone").props;
	fireEvent.changeText(screen.getByTestId("alone"), "a");
	expect(field().value).toBe("a");
	fireEvent.changeText(screen.getByTestId("alone"), "");
	expect(field().accessibilityHint).toBeUndefined();
	await act(async () => fireEvent(screen.getByTestId("alone"), "blur"));
	expect(field().accessibilityHint).toBe("Enter something");
});
