import { fireEvent, render, screen } from "@testing-library/react-native";
import { type PropsWithChildren, useState } from "react";
import { FormProvider, type UseFormReturn, useForm } from "react-hook-form";
import { PhoneField } from "../../../scripts/jest/phoneField";
import { TessalineContext, tessalineContextDefaultValues } from "../context";
import { InputCurrency } from "./InputCurrency";

let form: UseFormReturn;

function Form({ children, price }: PropsWithChildren<{ price?: number }>) {
	form = useForm({ defaultValues: { price } }) as unknown as UseFormReturn;
	return <FormProvider {...form}>{children}</FormProvider>;
}

const inSpanish = {
	...tessalineContextDefaultValues,
	locale: "es",
	floatSeparators: { decimal: ",", group: "." },
};
const field = () => screen.getByLabelText("Price");
const press = (keys: string) => {
	for (const key of keys) fireEvent.changeText(field(), field().props.value + key);
};

it("stores the amount that it shows", () => {
	const report = jest.fn();
	render(
		<TessalineContext value={inSpanish}>
			<Form price={1234.5}>
				<InputCurrency
					name="price"
					placeholder="Price"
					maxDecimalPlaces={2}
					maxLength={6}
					onChange={report}
				/>
			</Form>
		</TessalineContext>,
	);
	expect(field().props.value).toBe("1234,5");
	press("678");
	expect(field().props.value).toBe("1234,56");
	expect(form.getValues("price")).toBe("1234.56");
	fireEvent.changeText(field(), "12345678,9");
	expect(field().props.value).toBe("123.456,9");
	expect(form.getValues("price")).toBe("123456.9");
	expect(report).toHaveBeenLastCalledWith("123456.9");
});

it("shows 0 if it is left empty, while the form's value stays empty", () => {
	render(
		<Form price={5}>
			<InputCurrency name="price" placeholder="Price" />
		</Form>,
	);
	fireEvent.changeText(field(), "");
	fireEvent(field(), "blur");
	expect(field().props.value).toBe("0");
	expect(form.getValues("price")).toBe("");
	press("7.");
	expect(field().props.value).toBe("7.");
	expect(form.getValues("price")).toBe("7");
});

it("keeps a typed decimal point if the screen stores the value as a number", () => {
	function Screen() {
		const [price, setPrice] = useState(0);
		return (
			<InputCurrency
				placeholder="Price"
				value={price}
				onChange={(value) => setPrice(Number(value))}
			/>
		);
	}
	render(<Screen />);
	press("12.05");
	expect(field().props.value).toBe("12.05");
});

describe("on a phone that sends the next key before it has applied the app's change", () => {
	test.each([
		["nothing", undefined],
		["a zero", 0],
	])("%s is replaced by the typed text, wherever the caret was", (_what, price) => {
		render(
			<Form price={price}>
				<InputCurrency name="price" placeholder="Price" />
			</Form>,
		);
		const phone = new PhoneField(field);
		phone.focus();
		phone.blur();
		expect(phone.text).toBe("0");
		phone.focus(0);
		for (const key of "48") phone.press(key);
		phone.catchUp();
		expect([phone.text, form.getValues("price")]).toEqual(["48", "48"]);
	});

	test.each([
		["9996", 0, "42", "429.996"],
		["1234.5", 2, "1<78", "127.834,5"],
		["123456", 3, "<", "12.456"],
		["48", 2, ".25", "48,25"],
	])("in %s, with the caret at %i, the keys %s result in %s", (price, caret, keys, shown) => {
		render(
			<TessalineContext value={inSpanish}>
				<Form price={Number(price)}>
					<InputCurrency name="price" placeholder="Price" />
				</Form>
			</TessalineContext>,
		);
		const phone = new PhoneField(field);
		phone.focus(caret);
		for (const key of keys) phone.press(key);
		phone.catchUp();
		expect(phone.text).toBe(shown);
		expect(form.getValues("price")).toBe(shown.replace(".", "").replace(",", "."));
	});

	it("accepts more digits after a thousands separator that was typed by hand", () => {
		render(
			<TessalineContext value={inSpanish}>
				<Form>
					<InputCurrency name="price" placeholder="Price" maxDecimalPlaces={2} />
				</Form>
			</TessalineContext>,
		);
		const phone = new PhoneField(field);
		phone.focus();
		phone.type("1.234,56");
		expect([phone.text, form.getValues("price")]).toEqual(["1234,56", "1234.56"]);
	});
});
