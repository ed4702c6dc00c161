import { render, screen } from "@testing-library/react-native";
import "react-native-gesture-handler/jestSetup";
import { Animated } from "react-native";
import { Drag } from "./Drag";

it("gives native views only functions as handlers, since the first swipe would crash the app otherwise", () => {
	const value = () => new Animated.Value(0);
	render(
		<Drag x={value()} y={value()} onPull={jest.fn()} onEnd={jest.fn()}>
			{null}
		</Drag>,
	);
	const listeners = screen.UNSAFE_root.findAll(({ type }) => typeof type === "string")
		.map(({ props }) => props.onGestureHandlerEvent)
		.filter(Boolean);
	expect(listeners.map((listener) => typeof listener)).toEqual(["function", "function"]);
});
