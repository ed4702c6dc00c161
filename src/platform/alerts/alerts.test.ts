/*
 * Checks the order and the answers of alerts on both phone systems, with `Alert.alert` replaced by
 * a mock that only records its calls. The tests act as the user by running the callbacks found in
 * those records. Both use the same mock, so the second test clears its calls first.
 */
import { Alert, AppState, Platform } from "react-native";

const shown = jest.spyOn(Alert, "alert").mockImplementation(() => undefined);
let comeBack = () => {};

/**
 * The platform has to be set before `require`: the Android queue subscribes to `AppState` only
 * once, while its module loads.
 */
function load() {
	jest.replaceProperty(Platform, "OS", "android");
	jest.spyOn(AppState, "addEventListener").mockImplementation((_event, listener) => {
		comeBack = () => listener("active");
		return { remove: () => undefined };
	});
	return (require("./index") as typeof import("./index")).alerts;
}
const titles = () => shown.mock.calls.map(([title]) => title);
/**
 * `at` counts every display, also a repeated one. A missing alert or button is passed over
 * silently, so the expectations have to reveal it.
 */
const press = (at: number, button: number) => shown.mock.calls[at]?.[2]?.[button]?.onPress?.();

test("on Android each question gets its answer, also one asked while another is open or the app is in the background", () => {
	const alerts = load();
	const answers: string[] = [];
	const ask = (title: string) =>
		alerts.alert(title, undefined, [
			{ text: "Cancel", style: "cancel", onPress: () => answers.push(`${title}: no`) },
			{ text: "Delete", onPress: () => answers.push(`${title}: yes`) },
		]);

	ask("first");
	ask("second");
	expect(titles()).toEqual(["first"]);
	press(0, 1);
	expect(titles()).toEqual(["first", "second"]);
	// Android closes an alert together with its activity.
	shown.mock.calls[1]?.[3]?.onDismiss?.();
	// A dismissal runs the handler of the button with the style "cancel", hence "second: no".
	expect(answers).toEqual(["first: yes", "second: no"]);

	Object.assign(AppState, { currentState: "background" });
	ask("third");
	expect(titles()).toHaveLength(2);
	Object.assign(AppState, { currentState: "active" });
	comeBack();
	expect(titles()).toEqual(["first", "second", "third"]);
	// When the app comes back, the alert is shown again. That closes the first one, which doesn't count as an answer.
	comeBack();
	shown.mock.calls[2]?.[3]?.onDismiss?.();
	// "third" was displayed as calls 2 and 3, and only the later display may still answer.
	press(3, 1);
	expect(answers).toEqual(["first: yes", "second: no", "third: yes"]);

	for (const notice of ["old app", "old app", "no photo"]) alerts.alert(notice);
	// Call 4 is "old app". Its repetition was dropped, so closing it brings up "no photo".
	press(4, 0);
	expect(titles().slice(4)).toEqual(["old app", "no photo"]);
});

test("an iPhone shows the same notice only once until it is closed", () => {
	const { alerts } = require("./index") as typeof import("./index");
	jest.replaceProperty(Platform, "OS", "ios");
	shown.mockClear();
	for (const notice of ["old app", "old app", "no photo"]) alerts.alert(notice);
	expect(titles()).toEqual(["old app", "no photo"]);
	press(0, 0);
	alerts.alert("old app");
	expect(titles()).toEqual(["old app", "no photo", "old app"]);
});
