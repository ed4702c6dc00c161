import { configure } from "@testing-library/react-native";
import { setUpTests } from "react-native-reanimated";
import { allowAnyParams } from "@/root/allowAnyParams";
import { requestTimings } from "@/utils/unconfirmedRequests/requestTimings";

setUpTests();
allowAnyParams();

// The tests use a real service, whose responses arrive outside an `act`. Each test waits for the result on the
// screen, so React's warning is of no use here.
const { error } = console;
console.error = (...details: unknown[]) => {
	if (!/inside a test was not wrapped in act/.test(String(details[0]))) error(...details);
};

// iPhones have no other component for the row above the keyboard.
const { warn } = console;
console.warn = (...details: unknown[]) => {
	if (!String(details[0]).startsWith("InputAccessoryView is deprecated")) warn(...details);
};

// Screens load when they first open, which takes a moment on a busy machine.
configure({ asyncUtilTimeout: 20_000 });

// The sheets' animation library reads every getter of the package, and some of them throw here.
const reactNative = require("react-native");
Object.setPrototypeOf(reactNative, Object.create(Object.prototype));

/** A component's place in React's tree, from the root down. */
interface Fiber {
	index: number;
	return: Fiber | null;
}
const positionInTree = (fiber: Fiber | null): number[] =>
	fiber ? [...positionInTree(fiber.return), fiber.index] : [];
// On phones, elements know their order on the screen. The tests' text fields lack that.
reactNative.TextInput.prototype.compareDocumentPosition = function (other: object) {
	const [ownPosition = [], otherPosition = []] = [this, other].map((field) =>
		positionInTree(field._reactInternals),
	);
	const firstDifference = ownPosition.findIndex((index, depth) => index !== otherPosition[depth]);
	return firstDifference < 0
		? 0
		: Number(ownPosition[firstDifference]) < Number(otherPosition[firstDifference])
			? 4
			: 2;
};

// Switches animations off. One that starts after its test is over would make the next test fail.
reactNative.AccessibilityInfo.isReduceMotionEnabled = async () => true;

// Shorter waits than on a bad connection.
Object.assign(requestTimings, {
	maxArrivalMs: 300,
	searchTimeoutMs: 1500,
	firstRetryMs: 25,
	maxRetryMs: 400,
	cardHoldMs: 500,
});
