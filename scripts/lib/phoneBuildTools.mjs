import { spawnSync } from "node:child_process";
import { existsSync } from "node:fs";
import { isNodeNewEnough, requiredNode } from "./nodeVersion.mjs";

/** Runs a program without showing its output. Returns whether it is installed and succeeds. */
export const canRun = (program, ...args) =>
	spawnSync(program, args, { stdio: "ignore" }).status === 0;

function findsAndroidSdk() {
	const { ANDROID_HOME, ANDROID_SDK_ROOT } = process.env;
	// Gradle only looks here, not where Android Studio installs the SDK.
	return Boolean(ANDROID_HOME || ANDROID_SDK_ROOT) || existsSync("android/local.properties");
}

/** Xcode before 26.4 can't compile Expo's own modules. */
function isXcodeNewEnough() {
	const { stdout } = spawnSync("xcodebuild", ["-version"], { encoding: "utf8" });
	const [, major, minor] = /^Xcode (\d+)\.(\d+)/.exec(stdout) ?? [];
	return Number(major) > 26 || (Number(major) === 26 && Number(minor) >= 4);
}

function adviseForAndroid() {
	if (!canRun("adb", "version"))
		return "Install Android Studio and put its platform-tools on the PATH.";
	if (!canRun("java", "-version")) return "Install Java 17.";
	if (!findsAndroidSdk()) return "Set ANDROID_HOME to the folder of Android's SDK.";
	return undefined;
}

function adviseForIos() {
	if (process.platform !== "darwin") return "iPhone apps can only be built on a Mac.";
	if (!canRun("xcodebuild", "-version")) return "Install Xcode, and open it once.";
	if (!isXcodeNewEnough()) return "Choose Xcode 26.4 or newer (xcode-select).";
	if (!canRun("pod", "--version")) return "Install CocoaPods.";
	return undefined;
}

/** Says what to install before the app can be built for a platform; nothing if all of it is there. */
export function adviseOnMissingTools(platform) {
	if (!isNodeNewEnough())
		return `Install ${requiredNode}: Gradle and Xcode start it by themselves.`;
	return platform === "android" ? adviseForAndroid() : adviseForIos();
}
