import { Linking } from "react-native";
import { appLinks } from "./index";

let last: string | null = null;
const iPhone = {
	/** As `LastLink` of the native module does. */
	async takeLink() {
		const link = last;
		last = null;
		return link;
	},
};
let mockOwn: typeof iPhone | undefined;
jest.mock("../briskoNative/iphoneModule", () => ({
	get iphoneModule() {
		return mockOwn;
	},
}));

test("an iPhone's window follows the link that opened it, and none a second time", async () => {
	mockOwn = iPhone;
	// What started the script, perhaps days ago.
	jest.spyOn(Linking, "getInitialURL").mockResolvedValue("brisko://first");
	const listen = jest.spyOn(Linking, "addEventListener");
	last = "brisko://second";
	expect(await appLinks.launchLink()).toBe("brisko://second");
	expect(await appLinks.launchLink()).toBeNull();

	const heard = jest.fn();
	appLinks.listen(heard);
	last = "brisko://third";
	listen.mock.calls[0]?.[1]({ url: last });
	expect(heard.mock.calls).toEqual([["brisko://third"]]);
	expect(await appLinks.launchLink()).toBeNull();
});

test("a second window on Android follows its own link", async () => {
	mockOwn = undefined;
	const launch = jest.spyOn(Linking, "getInitialURL").mockResolvedValue("brisko://first");
	await appLinks.launchLink();
	launch.mockResolvedValue("brisko://second");
	expect(await appLinks.launchLink()).toBe("brisko://second");
});
