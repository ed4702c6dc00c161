import { fireEvent, render, screen } from "@testing-library/react-native";
import { TessalineContext, tessalineContextDefaultValues } from "../context";
import { ButtonGroup } from "./ButtonGroup";

test("offline, explains why it can't run an action, except for those that work offline", () => {
	const showAlert = jest.fn();
	const save = jest.fn();
	const draw = (allowTapWhenOffline: boolean) => (
		<TessalineContext value={{ ...tessalineContextDefaultValues, isOnline: false, showAlert }}>
			<ButtonGroup allowTapWhenOffline={allowTapWhenOffline}>
				<ButtonGroup.PrimaryAction label="Save" onPress={save} />
				<ButtonGroup.SecondaryAction label="Delete" />
			</ButtonGroup>
		</TessalineContext>
	);
	render(draw(false));
	fireEvent.press(screen.getByText("Save"));
	expect(save).not.toHaveBeenCalled();
	expect(showAlert).toHaveBeenCalledTimes(1);

	screen.rerender(draw(true));
	fireEvent.press(screen.getByText("Save"));
	expect(save).toHaveBeenCalledTimes(1);
	fireEvent.press(screen.getByLabelText("More"));
	expect(showAlert).toHaveBeenCalledTimes(2);
	expect(screen.queryByText("Delete")).toBeNull();
});

test("offline, the other actions can be opened if one of them needs no network", () => {
	const showAlert = jest.fn();
	const goToVisits = jest.fn();
	const remove = jest.fn();
	render(
		<TessalineContext value={{ ...tessalineContextDefaultValues, isOnline: false, showAlert }}>
			<ButtonGroup>
				<ButtonGroup.PrimaryAction label="Close job" />
				<ButtonGroup.SecondaryAction
					label="Go to visits"
					onPress={goToVisits}
					allowTapWhenOffline
				/>
				<ButtonGroup.SecondaryAction label="Delete job" onPress={remove} />
			</ButtonGroup>
		</TessalineContext>,
	);
	fireEvent.press(screen.getByLabelText("More"));
	fireEvent.press(screen.getByText("Go to visits"));
	expect(goToVisits).toHaveBeenCalledTimes(1);
	expect(showAlert).not.toHaveBeenCalled();
	fireEvent.press(screen.getByLabelText("More"));
	fireEvent.press(screen.getByText("Delete job"));
	expect(remove).not.toHaveBeenCalled();
	expect(showAlert).toHaveBeenCalledTimes(1);
});

test("an action in the sheet runs after the sheet has closed", () => {
	const order: string[] = [];
	render(
		<ButtonGroup onCloseBottomSheet={() => order.push("closed")}>
			<ButtonGroup.PrimaryAction label="Save" />
			<ButtonGroup.SecondaryAction label="DELETE visit" onPress={() => order.push("deleted")} />
		</ButtonGroup>,
	);
	fireEvent.press(screen.getByLabelText("More"));
	fireEvent.press(screen.getByText("Delete visit"));
	expect(order).toEqual(["closed", "deleted"]);
});

test("two buttons whose labels both wrap are stacked, the primary one first", () => {
	const draw = (second: string) => (
		<ButtonGroup>
			<ButtonGroup.PrimaryAction label="Programar la siguiente cita" buttonType="secondary" />
			<ButtonGroup.PrimaryAction label={second} />
		</ButtonGroup>
	);
	const layOut = (label: string, lines: number) =>
		fireEvent(screen.getByText(label), "textLayout", { nativeEvent: { lines: Array(lines) } });
	const names = () =>
		screen.getAllByRole("button").map((button) => button.props.accessibilityLabel);
	render(draw("Cobrar"));
	layOut("Programar la siguiente cita", 2);
	layOut("Cobrar", 1);
	expect(names()).toEqual(["Programar la siguiente cita", "Cobrar"]);

	screen.rerender(draw("Registrar el pago recibido"));
	layOut("Registrar el pago recibido", 2);
	expect(names()).toEqual(["Registrar el pago recibido", "Programar la siguiente cita"]);
});
