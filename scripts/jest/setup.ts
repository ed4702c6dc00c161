import { configure } from "@testing-library/react-native";
import { setUpTests } from "react-native-reanimated";
import { times } from "@/utils/sentOnce/times";

setUpTests();

// Screens load when they first open, which takes a moment on a busy machine.
configure({ asyncUtilTimeout: 10_000 });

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
