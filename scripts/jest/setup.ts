import { configure } from "@testing-library/react-native";
import { setUpTests } from "react-native-reanimated";
import { allowAnyParams } from "@/root/allowAnyParams";
import { times } from "@/utils/sentOnce/times";

setUpTests();
allowAnyParams();

// The tests use a real service, whose responses arrive outside an `act`. Each test waits for the result on the
// screen, so React's warning is of no use here.
const { error } = console;
console.error = (...details: unknown[]) => {
	if (!/inside a test was not wrapped in act/.test(String(details[0]))) error(...details);
};

// Screens load when they first open, which takes a moment on a busy machine.
configure({ asyncUtilTimeout: 20_000 });

// The sheets' animation library reads every getter of the package, and some of them throw here.
const reactNative = require("react-native");
Object.setPrototypeOf(reactNative, Object.create(Object.prototype));

// Switches animations off. One that starts after its test is over would make the next test fail.
reactNative.AccessibilityInfo.isReduceMotionEnabled = async () => true;

// Shorter waits than on a bad connection.
Object.assign(times, {
	arrival: 300,
	patience: 1500,
	firstPause: 25,
	longestPause: 400,
	secondThoughts: 500,
});
