import { configure } from "@testing-library/react-native";
import { setUpTests } from "react-native-reanimated";

setUpTests();

// Screens load when they first open, which takes a moment on a busy machine.
configure({ asyncUtilTimeout: 10_000 });

// The sheets' animation library reads every getter of the package, and some of them throw here.
const reactNative = require("react-native");
Object.setPrototypeOf(reactNative, Object.create(Object.prototype));
