import { configure } from "@testing-library/react-native";
import { setUpTests } from "react-native-reanimated";
import { allowAnyParams } from "@/root/allowAnyParams";
import { times } from "@/utils/sentOnce/times";

setUpTests();
allowAnyParams();

// The tests talk to a real service, whose answers come when they come and not inside an `act`. Each test waits
// for what they change on the screen, so React's word about that tells nothing here.
const { error } = console;
console.error = (...details: unknown[]) => {
	if (!/inside a test was not wrapped in act/.test(String(details[0]))) error(...details);
};

// Screens load when they first open, which takes a moment on a busy machine.
configure({ asyncUtilTimeout: 20_000 });

// The sheets' animation library reads every getter of the package, and some of them throw here.
const reactNative = require("react-native");
Object.setPrototypeOf(reactNative, Object.create(Object.prototype));

// Nothing has to move here, and what still begins to after a test is over would fail the next one.
reactNative.AccessibilityInfo.isReduceMotionEnabled = async () => true;

// What became of something that was sent is known sooner here than on a bad line.
Object.assign(times, {
	arrival: 300,
	patience: 1500,
	firstPause: 25,
	longestPause: 400,
	secondThoughts: 500,
});
